import { clearLastNotificationResponse, registerTaskAsync, type NotificationTaskPayload } from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { AppState } from 'react-native'

import { hearers, inAndroidForm, pressOf } from '../notifications/fromSystem'
import type { RunInBackground } from './types'

/** Phones remember it from one start to the next. */
const TASK = 'push-messages'

export const runInBackground: RunInBackground = ({ onMessage, onPress }) => {
  defineTask<NotificationTaskPayload>(TASK, async ({ data: event, executionInfo }) => {
    // Only iOS says where the app was. In front it hears everything itself.
    if ((executionInfo.appState ?? AppState.currentState) !== 'background') return
    if ('actionIdentifier' in event) {
      if (hearers.size > 0) return
      // Or the first screen would hear of it again.
      clearLastNotificationResponse()
      await onPress(pressOf(event))
    } else if (!event.notification) {
      // What has a notification of its own the system shows, and the app counts it when the user comes back.
      await onMessage({ data: inAndroidForm({ ...event.data, aps: event.aps }) })
    }
  })
  // Without it messages are taken in as soon as the app is in front again.
  registerTaskAsync(TASK).catch(() => undefined)
}
