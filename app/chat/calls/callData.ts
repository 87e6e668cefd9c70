import type { NotificationData } from '@/platform/notifications/types'

/** What stands behind the notifications of a call: its id. */
export const dataOfCall = (callId: string): NotificationData => ({ call: JSON.stringify({ callId }) })

/** The same read back; nothing when the notification is about something else. */
export function callIdOf({ call }: NotificationData): string | undefined {
  try {
    return (JSON.parse(String(call)) as { callId?: string } | null)?.callId
  } catch {
    return undefined
  }
}
