import type { StayDurationType } from '@/core/constants'

/**
 * Returns the lengths of stay, in months, for which a viewing can be requested. Monthly stays have at least
 * `minMonths`.
 */
export function viewingDurations(stay: StayDurationType, minMonths = 0): number[] {
  if (stay === 'yearly') return [12, 24]
  const months = Array.from({ length: 12 }, (_, index) => index + 1)
  return stay === 'monthly' ? months.filter(count => count >= minMonths) : months
}
