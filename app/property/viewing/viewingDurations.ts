import type { StayDurationType } from '@/core/constants'

/** The lengths of stay, in months, for which a viewing can be requested. Some homes are only shown for longer ones. */
export function viewingDurations(stay: StayDurationType, minMonths = 0): number[] {
  if (stay === 'yearly') return [12, 24]
  const months = Array.from({ length: 12 }, (_, index) => index + 1)
  return stay === 'monthly' ? months.filter(count => count >= minMonths) : months
}
