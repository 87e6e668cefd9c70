import type { Translate } from '@/core/texts/i18n'
import { DAY, HOUR, MINUTE } from '@/core/time/durations'

/** The units with their lengths, the largest first. */
const timeUnits = [
  ['years', 365 * DAY],
  ['months', 30 * DAY],
  ['days', DAY],
  ['hours', HOUR],
  ['minutes', MINUTE],
] as const

/** The age of something, such as "3 hours ago". A time in the future counts as seconds ago. */
export function timeAgo(time: number, now: number, t: Translate): string {
  const [unit, length] = timeUnits.find(([, duration]) => now - time >= duration) ?? []
  return unit
    ? t(`notification.ago.${unit}`, { count: Math.floor((now - time) / length) })
    : t('notification.ago.seconds')
}
