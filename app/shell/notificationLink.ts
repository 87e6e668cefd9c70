import { openLink } from '@/core/link'
import { areTabsShown } from '@/core/navigation'
import { storage } from '@/core/storage'
import type { PushData } from '@/platform/notificationPress/types'

/** Opening the chat takes it away, too. */
const LINK_KEY = 'notificationDataUrl'
const CHAT_LINK = 'rumoraapp://kwechat'

/** Opens what a pressed notification is about. What comes before the tabs are there is left for the start screen. */
export async function onNotificationIOS({ sendbird, app_extra }: PushData) {
  const { moe_deeplink } = (app_extra ?? {}) as { moe_deeplink?: string }
  const link = moe_deeplink || (sendbird ? CHAT_LINK : '')
  if (areTabsShown()) openLink(link)
  else await storage.setString(LINK_KEY, link).catch(() => undefined)
}

export async function checkNotif() {
  const link = await storage.getString(LINK_KEY).catch(() => null)
  if (!link) return
  await storage.removeItem(LINK_KEY).catch(() => undefined)
  openLink(link)
}
