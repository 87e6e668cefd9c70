import { parseJson } from '@/core/parseJson'
import type { NotificationData } from '@/platform/notifications/types'

/** Returns the data that is attached to the notifications of a call. */
export const dataOfCall = (callId: string): NotificationData => ({ call: JSON.stringify({ callId }) })

/** Returns the id of the call that a notification is about, or undefined for other notifications. */
export const callIdOf = ({ call }: NotificationData) =>
  (parseJson(String(call)) as { callId?: string } | null | undefined)?.callId
