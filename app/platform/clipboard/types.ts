/** Copies a text to the clipboard. Returns false when the browser refuses. */
export type Copy = (text: string) => Promise<boolean>
