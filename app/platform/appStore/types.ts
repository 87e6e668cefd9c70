/** Leads to where the newest version of the app is. */
export type OpenAppStore = () => Promise<void>

/** Leads to where the app gets its stars, and tells whether it has. */
export type RateInStore = () => Promise<boolean>
