/** Copies a text to the clipboard. Returns whether the text was copied. */
export type Copy = (text: string) => Promise<boolean>
