/** Returns the push token of this installation. Rejects if the push service does not issue one. */
export type GetPushToken = () => Promise<string>

/** Calls the listener whenever the push token changes. Returns a function that removes the listener. */
export type OnNewPushToken = (listener: () => void) => () => void
