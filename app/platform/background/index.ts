import { clearLastNotificationResponse, registerTaskAsync, type NotificationTaskPayload } from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { AppState } from 'react-native'

import { hearers, inAndroidForm, pressOf } from '../notifications/fromSystem'
import type { RunInBackground } from './types'

/** The system stores this name, so it must stay the same between versions. */
const TASK = 'push-messages'

export const runInBackground: RunInBackground = ({ onMessage, onPress }) => {
  defineTask<NotificationTaskPayload>(TASK, async ({ data: event, executionInfo }) => {
    // Only iOS gives the state of the app. In the foreground the app has its own listeners.
    if ((executionInfo.appState ?? AppState.currentState) !== 'background') return
    if ('actionIdentifier' in event) {
      if (hearers.size > 0) return
      // Otherwise the first screen would handle the same press again.
      clearLastNotificationResponse()
      await onPress(pressOf(event))
    } else if (!event.notification) {
      // The system shows messages that have a notification, and the app counts them when it is opened.
      await onMessage({ data: inAndroidForm({ ...event.data, aps: event.aps }) })
    }
  })
  // When this fails, messages are handled as soon as the app is in the foreground again.
  registerTaskAsync(TASK).catch(() => undefined)
}
