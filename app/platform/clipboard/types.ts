/** Copies a text to the clipboard. Returns whether that worked. */
export type Copy = (text: string) => Promise<boolean>
