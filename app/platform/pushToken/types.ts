/** The push token of this install. Fails when the push service gives none. */
export type GetPushToken = () => Promise<string>

/** Calls back whenever the token changes, until the returned function is called. */
export type OnNewPushToken = (listener: () => void) => () => void
