import type { NotificationData, NotificationPress } from '../notifications/types'

interface BackgroundHandlers {
  /** A push message that the system leaves to the app. */
  onMessage: (message: { data: NotificationData }) => Promise<unknown>
  /** A press on a notification, as long as the app has no screen that hears of it. */
  onPress: (press: NotificationPress) => Promise<unknown>
}

/**
 * Lets the app work while it is not in front, even when it has been closed. The system lets it run until the handler has
 * ended. It can be asked for only while the first script runs.
 */
export type RunInBackground = (handlers: BackgroundHandlers) => void
