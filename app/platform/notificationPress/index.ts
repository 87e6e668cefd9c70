import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  type NotificationResponse,
} from 'expo-notifications'
import { Platform } from 'react-native'

import type { OnNotificationPress } from './types'

/** Android hands the presses to the handler of background events. */
export const onNotificationPress: OnNotificationPress = listener => {
  if (Platform.OS !== 'ios') return () => undefined
  const tell = ({ notification }: NotificationResponse) => {
    clearLastNotificationResponse()
    listener(notification.request.content.data ?? {})
  }
  const first = getLastNotificationResponse()
  if (first) tell(first)
  const subscription = addNotificationResponseReceivedListener(tell)
  return () => subscription.remove()
}
