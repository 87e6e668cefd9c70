import { loadUserData } from '@/account/actions'
import { callIdOf } from '@/chat/calls/callData'
import { signInCallClient } from '@/chat/shared/callSignIn'
import { notifications } from '@/platform/notifications'
import type { NotificationData, NotificationPress } from '@/platform/notifications/types'
import { voiceCalls } from '@/platform/voiceCalls'

import { applyLanguage } from '../start/initialLoad'
import { store } from '../store/store'
import { openNotification } from './notificationLink'
import { receiveMessage } from './pushMessages'

/** Milliseconds within which a call has to ring after its message. */
const CONNECTION_TIME = 5000
/** Milliseconds for which a call can ring. */
const RINGING_TIME = 60_000

const isRinging = () => voiceCalls.ongoing().some(({ status }) => status === 'pending')

/**
 * Keeps the background task running until the call is answered. The system would otherwise close the app while it
 * rings.
 */
const untilAnswered = () => voiceCalls.readWithin(() => !isRinging(), RINGING_TIME)

/** Handles messages that arrive in the background. Messages of campaigns are shown automatically. */
export async function backgroundMessageHandler({ data = {} }: { data?: NotificationData }) {
  const { sendbird_call, sendbird } = data
  if (!sendbird_call && !sendbird) return
  // When the app was closed, the language and the user are not loaded yet.
  await applyLanguage()
  await store.dispatch(loadUserData())
  await store.dispatch(receiveMessage({ ...data, push_from: undefined }))
  if (sendbird_call) await voiceCalls.readWithin(isRinging, CONNECTION_TIME)
  // expo-notifications also shows the message itself on Android.
  await notifications.removeMissed(shown => shown.sendbird_call === sendbird_call && shown.sendbird === sendbird)
  await untilAnswered()
}

/** Handles a press on a notification, even when it does not open the app. */
export async function backgroundEventHandler(press: NotificationPress) {
  const { missed_call, chat } = press.data
  const callId = callIdOf(press.data)
  if (callId) {
    await store.dispatch(loadUserData())
    await store.dispatch(signInCallClient())
    await voiceCalls.lookUp(callId)
  }
  if (!missed_call) await openNotification(press)
  if (missed_call || chat) await notifications.dismiss(press.id)
  await untilAnswered()
}
