import { DAY, HOUR, MINUTE } from '@/core/durations'
import type { Translate } from '@/core/texts/i18n'

/** The largest first. */
const units = [
  ['years', 365 * DAY],
  ['months', 30 * DAY],
  ['days', DAY],
  ['hours', HOUR],
  ['minutes', MINUTE],
] as const

/** "3 hours ago", also for what a wrong clock puts into the future. */
export function timeAgo(time: number, now: number, t: Translate): string {
  const [unit, length] = units.find(([, duration]) => now - time >= duration) ?? []
  return unit
    ? t(`notification.ago.${unit}`, { count: Math.floor((now - time) / length) })
    : t('notification.ago.seconds')
}
