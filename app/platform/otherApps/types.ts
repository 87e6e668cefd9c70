/** Opens the app or the page of an address. Returns whether it has opened. */
export type OpenOutside = (address: string) => Promise<boolean>
