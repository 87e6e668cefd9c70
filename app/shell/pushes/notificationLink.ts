import { callIdOf } from '@/chat/calls/callData'
import { openDialer } from '@/chat/calls/openDialer'
import { openLink } from '@/core/links/link'
import { storage } from '@/core/storage'
import { notifications } from '@/platform/notifications'
import type { NotificationPress } from '@/platform/notifications/types'
import { voiceCalls } from '@/platform/voiceCalls'

import { areTabsShown } from '../tabs/tabsShown'

/** The storage key for the link of a notification that was pressed before the tabs were shown. */
const LINK_KEY = 'notificationDataUrl'
const CHAT_LINK = 'rumoraapp://kwechat'

/** Opens the content of a pressed notification. Before the tabs are shown, only stores its link for `checkNotif`. */
export async function openNotification(press: NotificationPress) {
  const callId = callIdOf(press.data)
  if (callId) return answerCall(callId, press)

  const { chat, sendbird, app_extra } = press.data
  const { moe_deeplink } = (app_extra ?? {}) as { moe_deeplink?: string }
  const link = moe_deeplink || (chat || sendbird ? CHAT_LINK : '')
  if (areTabsShown()) void openLink(link)
  else await storage.setString(LINK_KEY, link).catch(() => undefined)
}

/** Opens, accepts or ends a call, depending on what the user has pressed. */
function answerCall(callId: string, { id, button }: NotificationPress) {
  if (voiceCalls.isEnded(callId)) return notifications.dismiss(id)
  if (button === 'decline') return voiceCalls.end(callId)
  openDialer(callId, button === 'accept' ? () => voiceCalls.accept(callId) : undefined)
}

/** Opens the link of a notification that was pressed before the tabs were shown. */
export async function checkNotif() {
  const link = await storage.getString(LINK_KEY).catch(() => null)
  if (!link) return
  await storage.removeItem(LINK_KEY).catch(() => undefined)
  void openLink(link)
}
