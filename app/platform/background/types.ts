import type { NotificationData, NotificationPress } from '../notifications/types'

interface BackgroundHandlers {
  /** Called with a push message that the system does not show by itself. */
  onMessage: (message: { data: NotificationData }) => Promise<unknown>
  /** Called with a press on a notification while no screen of the app handles it. */
  onPress: (press: NotificationPress) => Promise<unknown>
}

/** Registers the work that runs while the app is in the background or closed. */
export type RunInBackground = (handlers: BackgroundHandlers) => void
