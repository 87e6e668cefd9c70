import type { NotificationData, NotificationPress } from '../notifications/types'

interface BackgroundHandlers {
  /** Called with a push message that the system does not show by itself. */
  onMessage: (message: { data: NotificationData }) => Promise<unknown>
  /** Called when the user presses a notification and no screen listens for it. */
  onPress: (press: NotificationPress) => Promise<unknown>
}

/** Registers handlers that also run while the app is in the background or closed. */
export type RunInBackground = (handlers: BackgroundHandlers) => void
