import type { Translate } from '@/core/texts/i18n'
import { DAY, HOUR, MINUTE } from '@/core/time/durations'

/** The units and their lengths in milliseconds, longest first. */
const ageUnits = [
  ['years', 365 * DAY],
  ['months', 30 * DAY],
  ['days', DAY],
  ['hours', HOUR],
  ['minutes', MINUTE],
] as const

/** Formats how long ago something happened, such as "3 hours ago". A time in the future counts as a few seconds ago. */
export function timeAgo(time: number, now: number, t: Translate): string {
  const [unit, length] = ageUnits.find(([, duration]) => now - time >= duration) ?? []
  return unit
    ? t(`notification.ago.${unit}`, { count: Math.floor((now - time) / length) })
    : t('notification.ago.seconds')
}
