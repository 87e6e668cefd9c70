import type { StayDurationType } from '@/core/constants'

/** The latest departure time for each type of stay. */
export const LAST_CHECK_OUT: Record<StayDurationType, string> = {
  daily: '12:00',
  monthly: '11:00',
  yearly: '11:00',
}
