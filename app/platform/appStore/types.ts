/** Opens the place where the newest version of the app can be had. */
export type OpenAppStore = () => Promise<void>

/** Asks the user to rate the app. Resolves with whether the question was shown. */
export type RateInStore = () => Promise<boolean>
