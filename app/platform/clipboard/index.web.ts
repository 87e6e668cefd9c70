import type { Copy } from './types'

export const copy: Copy = async text => {
  try {
    // There is none on a page without encryption.
    await navigator.clipboard.writeText(text)
    return true
  } catch {
    return false
  }
}
