/** Whether the text lies on the clipboard now: a browser may refuse it. */
export type Copy = (text: string) => Promise<boolean>
