import { clearLastNotificationResponse, registerTaskAsync, type NotificationTaskPayload } from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { AppState } from 'react-native'

import { pressListeners, inAndroidForm, pressOf } from '../notifications/fromSystem'
import type { RunInBackground } from './types'

/** The operating system stores this name, so it must stay the same between versions. */
const TASK = 'push-messages'

export const runInBackground: RunInBackground = ({ onMessage, onPress }) => {
  defineTask<NotificationTaskPayload>(TASK, async ({ data: event, executionInfo }) => {
    // In the foreground, the listeners of `notifications` handle messages. `appState` is only set on iOS.
    if ((executionInfo.appState ?? AppState.currentState) !== 'background') return
    if ('actionIdentifier' in event) {
      if (pressListeners.size > 0) return
      // Keeps the app from handling the same press again when it is opened.
      clearLastNotificationResponse()
      await onPress(pressOf(event))
    } else if (!event.notification) {
      // The system shows messages that contain a notification. The app handles all others.
      await onMessage({ data: inAndroidForm({ ...event.data, aps: event.aps }) })
    }
  })
  // If the registration fails, messages are handled as soon as the app is in the foreground again.
  registerTaskAsync(TASK).catch(() => undefined)
}
