/** What the sender has put into a push message. */
export type PushData = Record<string, unknown>

/** Hears of presses on notifications, also of the one that has started the app. Returns how to end it. */
export type OnNotificationPress = (listener: (data: PushData) => void) => () => void
