import {
  DEFAULT_ACTION_IDENTIFIER,
  type NotificationContent,
  type NotificationRequest,
  type NotificationResponse,
} from 'expo-notifications'

import type { NotificationData, NotificationPress } from './types'

/** The listeners for presses. There are none until the app has a screen. */
export const hearers = new Set<(press: NotificationPress) => void>()

/** The data of a push message in Android's form. Nothing for a notification that the app has made itself. */
export function messageOf({ trigger }: NotificationRequest): NotificationData | undefined {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return undefined
  return trigger.remoteMessage?.data ?? (trigger.payload && inAndroidForm(trigger.payload))
}

/**
 * Converts the payload of an iOS message to Android's form: the text is stored separately there, and the data of the
 * chat service is a record instead of JSON.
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

/** In the background Android gives the text that the package otherwise reads. */
const dataOf = (content: NotificationContent & { dataString?: string }) =>
  content.data ?? (JSON.parse(content.dataString ?? '{}') as NotificationData)
