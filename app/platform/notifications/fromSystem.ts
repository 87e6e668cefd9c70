import {
  DEFAULT_ACTION_IDENTIFIER,
  type NotificationContent,
  type NotificationRequest,
  type NotificationResponse,
} from 'expo-notifications'

import type { NotificationData, NotificationPress } from './types'

/** The listeners for presses of notifications. The set is empty until the app has a screen. */
export const pressListeners = new Set<(press: NotificationPress) => void>()

/** Returns the data of a push message in Android's format, or undefined for the app's own notifications. */
export function messageOf({ trigger }: NotificationRequest): NotificationData | undefined {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return undefined
  return trigger.remoteMessage?.data ?? (trigger.payload && inAndroidForm(trigger.payload))
}

/**
 * Converts the payload of an iOS push message to Android's format. On Android, the text is in `message` and `sendbird`
 * is JSON; on iOS, the text is in `aps.alert` and `sendbird` is an object.
 */
export function inAndroidForm(payload: NotificationData): NotificationData {
  const { aps, sendbird } = payload as { aps?: { alert?: string | { body?: string } }; sendbird?: unknown }
  const alert = aps?.alert
  return {
    message: typeof alert === 'object' ? alert.body : alert,
    ...payload,
    sendbird: typeof sendbird === 'object' ? JSON.stringify(sendbird) : sendbird,
  }
}

export const pressOf = ({ notification: { request }, actionIdentifier }: NotificationResponse): NotificationPress => ({
  id: request.identifier,
  data: messageOf(request) ?? dataOf(request.content),
  button: actionIdentifier === DEFAULT_ACTION_IDENTIFIER ? undefined : actionIdentifier,
})

/** Returns the data of a notification. On Android, it is JSON text in `dataString` if the app is in the background. */
const dataOf = (content: NotificationContent & { dataString?: string }) =>
  content.data ?? (JSON.parse(content.dataString ?? '{}') as NotificationData)
