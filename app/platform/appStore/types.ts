/** Opens the app's page in the store. */
export type OpenAppStore = () => Promise<void>

/** Asks the user to rate the app. Returns whether the rating dialog or the store was opened. */
export type RateInStore = () => Promise<boolean>
