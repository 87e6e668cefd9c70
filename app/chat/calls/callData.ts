import type { NotificationData } from '@/platform/notifications/types'

/** The data of a call's notifications. */
export const dataOfCall = (callId: string): NotificationData => ({ call: JSON.stringify({ callId }) })

/** The id of the call that a notification is about; nothing for other notifications. */
export function callIdOf({ call }: NotificationData): string | undefined {
  try {
    return (JSON.parse(String(call)) as { callId?: string } | null)?.callId
  } catch {
    return undefined
  }
}
