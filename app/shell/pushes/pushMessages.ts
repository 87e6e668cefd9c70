import { loadUserData } from '@/account/actions'
import { signInCallClient } from '@/chat/shared/callSignIn'
import { requestUnClickedNotificationCount } from '@/chat/shared/inboxCount'
import { STORAGE_KEY } from '@/core/constants'
import { setChatBadge } from '@/core/state/actions'
import type { AppThunk } from '@/core/state/redux'
import { storage } from '@/core/storage'
import { i18n } from '@/core/texts/i18n'
import { engagement } from '@/platform/engagement'
import { notifications } from '@/platform/notifications'
import type { NotificationData } from '@/platform/notifications/types'
import { getPushToken } from '@/platform/pushToken'
import { voiceCalls } from '@/platform/voiceCalls'

/** Handles a push message of a campaign, a voice call or the support chat. */
export const receiveMessage =
  (data: NotificationData): AppThunk<Promise<void>> =>
  async dispatch => {
    if (!data.sendbird_call && data.push_from === 'moengage') return dispatch(receiveCampaign(data))
    // Users who signed out while they were offline may still receive messages.
    if (!(await dispatch(loadUserData()))) return undefined
    if (data.sendbird_call) await dispatch(receiveCall(data))
    else if (isOfChat(data)) await dispatch(receiveChat(data))
  }

const isOfChat = ({ sendbird, sendbird_call }: NotificationData) => Boolean(sendbird && !sendbird_call)

const textOf = ({ message }: NotificationData) => (typeof message === 'string' ? message : '')

const receiveCall =
  (data: NotificationData): AppThunk<Promise<void>> =>
  async dispatch => {
    const body = textOf(data)
    if (body.toLowerCase().includes('missed call')) {
      await notifications.show({
        title: i18n.t('push.missedCall'),
        body,
        data: { missed_call: data.sendbird_call },
        channel: 'default',
      })
    }
    await dispatch(signInCallClient())
    voiceCalls.takePush(data)
  }

const receiveCampaign =
  (data: NotificationData): AppThunk<Promise<void>> =>
  async dispatch => {
    engagement.setPushToken(await getPushToken())
    engagement.takePush(data)
    await dispatch(requestUnClickedNotificationCount())
  }

const receiveChat =
  (data: NotificationData): AppThunk<Promise<void>> =>
  async dispatch => {
    const { unread_message_count: unread } = JSON.parse(String(data.sendbird)) as { unread_message_count?: number }
    const message = {
      title: i18n.t('push.newMessage'),
      body: textOf(data),
      data: { chat: data.sendbird },
      channel: 'chat',
    } as const
    await notifications.show({
      ...message,
      id: 'group-default',
      subtitle: i18n.t('push.unreadCount', { number: unread ?? 1 }),
    })
    await notifications.show({ ...message, subtitle: i18n.t('push.unread') })
    await dispatch(raiseChatBadge(1))
  }

/** Adds the chat messages that arrived in the background to the unread count. */
export const countMissedMessages = (): AppThunk<Promise<void>> => async dispatch => {
  const count = await notifications.removeMissed(isOfChat)
  if (count > 0 && (await dispatch(loadUserData()))) await dispatch(raiseChatBadge(count))
}

let lastRaise = Promise.resolve()

/** Raises the unread count. Simultaneous calls run one after another, so that no message is lost. */
const raiseChatBadge =
  (by: number): AppThunk<Promise<void>> =>
  dispatch => {
    const raise = async () => {
      const count = ((await storage.getInt(STORAGE_KEY.CHAT_BADGE)) ?? 0) + by
      await storage.setInt(STORAGE_KEY.CHAT_BADGE, count)
      dispatch(setChatBadge(count))
    }
    lastRaise = lastRaise.then(raise).catch(() => undefined)
    return lastRaise
  }
