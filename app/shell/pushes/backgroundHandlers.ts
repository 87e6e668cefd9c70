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

/** A call must ring within this many milliseconds after its push message. */
const RINGS_WITHIN = 5000
/** The longest time that a call can ring, in milliseconds. */
const MAX_RINGING_TIME = 60_000

const isRinging = () => voiceCalls.ongoing().some(({ status }) => status === 'pending')

/** Keeps the background task running while a call rings. Otherwise the system would close the app. */
const whileRinging = () => voiceCalls.readWithin(() => !isRinging(), MAX_RINGING_TIME)

/** Handles push messages that arrive in the background, except for campaign messages, which the system shows. */
export async function backgroundMessageHandler({ data = {} }: { data?: NotificationData }) {
  const { sendbird_call, sendbird } = data
  if (!sendbird_call && !sendbird) return
  // If the app was closed, the language and the user are not loaded yet.
  await applyLanguage()
  await store.dispatch(loadUserData())
  await store.dispatch(receiveMessage({ ...data, push_from: undefined }))
  if (sendbird_call) await voiceCalls.readWithin(isRinging, RINGS_WITHIN)
  // On Android, expo-notifications also shows the original message, which is removed here.
  await notifications.removeMissed(shown => shown.sendbird_call === sendbird_call && shown.sendbird === sendbird)
  await whileRinging()
}

/** Handles a press on a notification or its buttons, even if the app stays in the background. */
export async function backgroundEventHandler(press: NotificationPress) {
  const { missed_call, chat } = press.data
  const callId = callIdOf(press.data)
  if (callId) {
    await applyLanguage()
    await store.dispatch(loadUserData())
    await store.dispatch(signInCallClient())
    await voiceCalls.lookUp(callId)
  }
  if (!missed_call) await openNotification(press)
  if (missed_call || chat) await notifications.dismiss(press.id)
  await whileRinging()
}
