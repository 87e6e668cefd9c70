/** Hands the address over to the app or the page that it belongs to, and tells whether one has opened. */
export type OpenOutside = (address: string) => Promise<boolean>
