import type { StayDurationType } from '@/core/constants'

/** How many months somebody can plan to stay who wants to see a home. Some are only shown for a long stay. */
export function viewingDurations(stay: StayDurationType, minMonths = 0): number[] {
  if (stay === 'yearly') return [12, 24]
  const months = Array.from({ length: 12 }, (_, index) => index + 1)
  return stay === 'monthly' ? months.filter(count => count >= minMonths) : months
}
