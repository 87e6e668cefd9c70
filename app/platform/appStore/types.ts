/** Leads to where the newest version of the app is. */
export type OpenAppStore = () => Promise<void>
