/** What the fields of forms are checked for. Spaces around a text never count. */

export const isBlank = (text: string | null | undefined) => !text?.trim()

export const isEmail = (text: string) => /^[^\s@]+@([^\s@.]+[.])+[^\s@.]{2,}$/.test(text.trim())

/** Letters of any script, spaces, apostrophes, hyphens and points. */
export const isName = (text: string) => /^[\p{L}\p{M} '’.-]+$/u.test(text.trim())

/** As on an identity card: letters from A to Z, and spaces. */
export const isPlainName = (text: string) => /^[a-z ]+$/i.test(text.trim())

export const isDigits = (text: string) => /^\d+$/.test(text.trim())
