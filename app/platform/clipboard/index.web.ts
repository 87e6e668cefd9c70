import type { Copy } from './types'

export const copy: Copy = async text => {
  try {
    // Browsers have no clipboard on pages without https.
    await navigator.clipboard.writeText(text)
    return true
  } catch {
    return false
  }
}
