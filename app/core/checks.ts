/** Checks for the fields of forms. Spaces around a text never count. */

export const isBlank = (text: string | null | undefined) => !text?.trim()

export const isEmail = (text: string) => /^[^\s@]+@([^\s@.]+[.])+[^\s@.]{2,}$/.test(text.trim())

/** Whether a text only has letters of any script, spaces, apostrophes, hyphens and points. */
export const isName = (text: string) => /^[\p{L}\p{M} '’.-]+$/u.test(text.trim())
