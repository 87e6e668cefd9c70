/** The data of a push message or of a notification. */
export type NotificationData = Record<string, unknown>

interface NotificationOptions {
  /** A notification replaces an earlier one with the same id. */
  id?: string
  title: string
  subtitle?: string
  body?: string
  data?: NotificationData
  /** The kind of notification. On Android the user can silence each kind separately. */
  channel: 'default' | 'chat' | 'call'
  /** With `opensApp`, a press on the button brings the app to the foreground. */
  buttons?: { id: string; title: string; opensApp?: boolean }[]
  /** Whether the notification stays until it is dismissed. */
  isLasting?: boolean
  /** The route on which browsers hide the notification, because the screen shows the same content. */
  hiddenOn?: string
}

export interface NotificationPress {
  id: string
  data: NotificationData
  /** The id of the pressed button, or undefined if the notification itself was pressed. */
  button?: string
}

export interface Notifications {
  /** Asks the user for permission. Resolves even if the user refuses. */
  askPermission: () => Promise<unknown>
  /** Shows a notification, even while the app is in the foreground. */
  show: (notification: NotificationOptions) => Promise<unknown>
  dismiss: (id: string) => Promise<void>
  /**
   * Calls the listener for each press of a notification, including the one that started the app. Returns a function
   * that removes the listener.
   */
  onPress: (listener: (press: NotificationPress) => void) => () => void
  /**
   * Calls the listener for push messages that arrive in the foreground. Returns a function that removes the listener.
   */
  onMessage: (listener: (data: NotificationData) => void) => () => void
  /** Removes matching notifications that were shown while the app was in the background. Returns their number. */
  removeMissed: (isWanted: (data: NotificationData) => boolean) => Promise<number>
  /** Returns the data of the visible notifications, newest first. */
  listShown: () => Promise<NotificationData[]>
}
