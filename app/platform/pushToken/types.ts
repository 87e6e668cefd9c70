/** What the push service calls this install. Fails when it has no name for it. */
export type GetPushToken = () => Promise<string>

/** Calls back whenever it is called otherwise from now on, until the returned function is called. */
export type OnNewPushToken = (listener: () => void) => () => void
