import { loadUserData } from '@/account/actions'
import { signInCallClient } from '@/chat/shared/callSignIn'
import { store } from '@/core/state/store'
import { notifications } from '@/platform/notifications'
import type { NotificationData, NotificationPress } from '@/platform/notifications/types'

import { openNotification } from './notificationLink'
import { receiveMessage } from './pushMessages'

/** Takes in what arrives while no screen of the app is in front. Campaigns show their messages by themselves. */
export async function backgroundMessageHandler({ data = {} }: { data?: NotificationData }) {
  if (!data.sendbird_call && !data.sendbird) return
  await store.dispatch(loadUserData())
  await notifications.askPermission()
  await store.dispatch(receiveMessage({ ...data, push_from: undefined }))
}

/** Does what a press on a notification asks for, also when it has not opened the app. */
export async function backgroundEventHandler(press: NotificationPress) {
  const { missed_call, chat, call } = press.data
  if (call) {
    await store.dispatch(loadUserData())
    await store.dispatch(signInCallClient())
  }
  if (!missed_call) await openNotification(press)
  if (missed_call || chat) await notifications.dismiss(press.id)
}
