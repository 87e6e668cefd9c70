/** The data of a push message or of a notification. */
export type NotificationData = Record<string, unknown>

interface Notification {
  /** Replaces the one with the same id. */
  id?: string
  title: string
  subtitle?: string
  body?: string
  data?: NotificationData
  /** The kind of notification. On Android the user can silence each kind separately. */
  channel: 'default' | 'chat' | 'call'
  /** The buttons. `opensApp` also brings the app to the front. */
  buttons?: { id: string; title: string; opensApp?: boolean }[]
  /** Whether the notification stays until it is dismissed. */
  isLasting?: boolean
  /** A notification inside the app is hidden on this route, which shows the same. */
  hiddenOn?: string
}

export interface NotificationPress {
  id: string
  data: NotificationData
  /** The pressed button; missing when it was the notification itself. */
  button?: string
}

export interface Notifications {
  /** Asks the user for the permission. Resolves with any answer. */
  askPermission: () => Promise<unknown>
  /** Shows it even while the app is in front. */
  show: (notification: Notification) => Promise<unknown>
  dismiss: (id: string) => Promise<void>
  /** Calls back for each press, also for the one that has started the app. Returns the function that ends this. */
  onPress: (listener: (press: NotificationPress) => void) => () => void
  /** Calls back for push messages while the app is in front. Returns the function that ends this. */
  onMessage: (listener: (data: NotificationData) => void) => () => void
  /** Removes messages that the phone has shown while the app was not in front, and returns their number. */
  takeUnheard: (isWanted: (data: NotificationData) => boolean) => Promise<number>
  /** The data of the visible notifications, the newest first. */
  listShown: () => Promise<NotificationData[]>
}
