/** Opens the app's page in the store. */
export type OpenAppStore = () => Promise<void>

/** Asks the user to rate the app. Returns whether the question was shown. */
export type RateInStore = () => Promise<boolean>
