import type { OpenDays } from '@/components/calendar/monthGrid'
import { SORT_TYPE, type StayDurationType } from '@/core/constants'
import { clock } from '@/core/time/clock'
import { addDays, addMonths, type Day } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'
import { datesFrom, toPossibleDates } from '@/search/shared/possibleDates'

import type { HomeChoices, SpecialAccommodationsFilter } from '../types'

/** A daily stay of more nights than these is a monthly one. */
const MAX_NIGHTS = 24

export const anyPromotedHome: HomeChoices = {
  selectedPrice: [0, 0],
  selectedProvider: 'all',
  selectedSellType: 'all',
  sortType: SORT_TYPE.DEFAULT,
}

type Dates = Pick<SpecialAccommodationsFilter, 'checkIn' | 'checkOut'>

/** The dates of a stay of so many nights, months or years. */
export function datesOfPeriod(day: Day, period: StayDurationType, count = 1): Dates {
  const { checkInDate, checkOutDate } = datesFrom(day, period, count)
  return { checkIn: checkInDate, checkOut: checkOutDate }
}

/** The filter with which the homes of a promotion are first listed. */
export const firstFilter = (period: StayDurationType): SpecialAccommodationsFilter => ({
  ...anyPromotedHome,
  ...datesOfPeriod(clock.firstCheckIn(), period),
  currentCityIndex: 0,
  yearlyDuration: 1,
  period,
})

/** The same filter; a stay whose first day has passed meanwhile begins on the first possible one. */
export function moveFilterToPossibleDays(filter: SpecialAccommodationsFilter): SpecialAccommodationsFilter {
  const { checkInDate, checkOutDate } = toPossibleDates({ checkInDate: filter.checkIn, checkOutDate: filter.checkOut })
  return checkInDate === filter.checkIn ? filter : { ...filter, checkIn: checkInDate, checkOut: checkOutDate }
}

/**
 * The days that the calendar offers: at first for the check-in, then for a check-out that makes the stay as long as the
 * promotion requires. A premium home is let for any time up to a year.
 */
export function openDays(period: StayDurationType, isPremium: boolean, firstDay: Day, checkIn?: Day): OpenDays {
  const days = { minDate: firstDay, maxDate: addMonths(firstDay, 12) }
  if (!checkIn) return days
  if (isPremium) return { ...days, maxDate: addMonths(checkIn, 12) }
  return period === 'daily'
    ? { ...days, maxDate: addDays(checkIn, MAX_NIGHTS) }
    : { ...days, minDate: addDays(checkIn, MAX_NIGHTS + 1) }
}

/** The type of a stay with these dates. */
export function periodOf({ checkIn, checkOut }: Dates): StayDurationType {
  const { numberOfMonths } = calculateStayDuration(checkIn, checkOut)
  if (numberOfMonths === 0) return 'daily'
  return numberOfMonths > 12 ? 'yearly' : 'monthly'
}
