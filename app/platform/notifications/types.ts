/** What comes with a push message or stands behind a notification. */
export type NotificationData = Record<string, unknown>

interface Notification {
  /** Takes the place of the one with the same id. */
  id?: string
  title: string
  subtitle?: string
  body?: string
  data?: NotificationData
  /** Android lets the user silence each kind by itself. */
  channel: 'default' | 'chat' | 'call'
  /** With their words; `opensApp` also brings the app to the front. */
  buttons?: { id: string; title: string; opensApp?: boolean }[]
  /** Stays until it is dismissed. */
  isLasting?: boolean
  /** The route that shows the same, for a notification that is drawn inside the app. */
  hiddenOn?: string
}

export interface NotificationPress {
  id: string
  data: NotificationData
  /** The pressed button; missing when it was the notification itself. */
  button?: string
}

export interface Notifications {
  /** Resolves with any answer. */
  askPermission: () => Promise<unknown>
  /** Shows it even while the app is in front. */
  show: (notification: Notification) => Promise<unknown>
  dismiss: (id: string) => Promise<void>
  /** Hears of presses, also of the one that has started the app. Returns how to end it. */
  onPress: (listener: (press: NotificationPress) => void) => () => void
  /** Hears of push messages while the app runs in front. Returns how to end it. */
  onMessage: (listener: (data: NotificationData) => void) => () => void
  /** Phones show by themselves what arrives while the app is not in front. Takes such messages away and counts them. */
  takeUnheard: (isWanted: (data: NotificationData) => boolean) => Promise<number>
  /** What stands behind the notifications that can be seen, the newest first. */
  listShown: () => Promise<NotificationData[]>
}
