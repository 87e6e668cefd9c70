/** The push token of this install. Fails when the push service gives none. */
export type GetPushToken = () => Promise<string>

/** Calls back whenever the token changes. Returns the function that ends this. */
export type OnNewPushToken = (listener: () => void) => () => void
