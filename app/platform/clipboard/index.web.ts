import type { Copy } from './types'

export const copy: Copy = async text => {
  try {
    // On pages without HTTPS, `navigator.clipboard` is undefined.
    await navigator.clipboard.writeText(text)
    return true
  } catch {
    return false
  }
}
