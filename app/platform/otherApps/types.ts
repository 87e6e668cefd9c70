/** Opens a URL in another app or in the browser. Returns whether it could be opened. */
export type OpenOutside = (url: string) => Promise<boolean>
