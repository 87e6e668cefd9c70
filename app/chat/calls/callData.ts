import { parseJson } from '@/core/parseJson'
import type { NotificationData } from '@/platform/notifications/types'

/** The data of a call's notifications. */
export const dataOfCall = (callId: string): NotificationData => ({ call: JSON.stringify({ callId }) })

/** The id of the call that a notification is about; nothing for other notifications. */
export const callIdOf = ({ call }: NotificationData) =>
  (parseJson(String(call)) as { callId?: string } | null | undefined)?.callId
