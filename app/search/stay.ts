import type { StayDurationType } from '@/core/constants'
import { clock } from '@/core/time/clock'
import { addDays, addMonths, daysBetween, type Day } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'

import { datesFrom, redated, toPossibleDates } from './shared/possibleDates'
import type { SearchParams } from './types'

/** A daily stay of more nights than these is a monthly one. */
const MAX_DAILY_NIGHTS = 24
const MIN_YEARLY_NIGHTS = 365

type StayFields = Pick<SearchParams, 'checkInDate' | 'checkOutDate' | 'nights' | 'duration' | 'stayDurationType'>

/** Completes a stay from the known members. The check-out takes precedence over the nights. */
export function completeStay(known: Partial<StayFields>): Omit<StayFields, 'duration'> {
  const { checkInDate = clock.firstCheckIn(), stayDurationType = 'daily' } = known
  const given = Math.max(
    1,
    known.checkOutDate ? daysBetween(checkInDate, known.checkOutDate) : Math.abs(known.nights || 1),
  )
  const checkOutDate = findCheckOut(checkInDate, given, stayDurationType)
  const nights = daysBetween(checkInDate, checkOutDate)
  const isLong = stayDurationType === 'daily' && nights > MAX_DAILY_NIGHTS
  return { checkInDate, checkOutDate, nights, stayDurationType: isLong ? 'monthly' : stayDurationType }
}

/** The check-out, at least a month or a year after the check-in for stays of these types. */
function findCheckOut(checkIn: Day, nights: number, type: StayDurationType): Day {
  if (type === 'monthly' && nights <= MAX_DAILY_NIGHTS) return addMonths(checkIn, 1)
  if (type === 'yearly' && nights < MIN_YEARLY_NIGHTS) return addMonths(checkIn, 12)
  return addDays(checkIn, nights)
}

type StaySpan = Omit<StayFields, 'duration'>

const countMonths = ({ checkInDate, checkOutDate }: StaySpan) =>
  Math.max(1, calculateStayDuration(checkInDate, checkOutDate).numberOfMonths)

/** How many full years lie between the dates of a stay. */
function countYears({ checkInDate, checkOutDate }: StaySpan): number {
  let years = 0
  while (addMonths(checkInDate, 12 * (years + 1)) <= checkOutDate) years++
  return years
}

/** The booked length in months or years. A started year counts as a full one, and additional days do not count. */
export function bookedDuration(stay: StaySpan): number {
  if (stay.stayDurationType === 'monthly') return countMonths(stay)
  if (stay.stayDurationType === 'daily') return 1
  const years = countYears(stay)
  return addMonths(stay.checkInDate, 12 * years) < stay.checkOutDate ? years + 1 : years
}

/** The length that is searched, in full years, months or days. */
export function searchedDuration(stay: StaySpan): number {
  if (stay.stayDurationType === 'monthly') return countMonths(stay)
  return stay.stayDurationType === 'daily' ? stay.nights : Math.max(1, countYears(stay))
}

/** Moves a search whose first day has passed to possible days. The extension of a booking keeps its check-in. */
export function notBeforeToday<Search extends SearchParams>(search: Search): Search {
  return search.parentBookingId ? search : redated(search, toPossibleDates(search, clock.today()))
}

/**
 * Moves a search to possible days after the server's time has arrived or a new day has begun. The initial search, which
 * is monthly with a single night, always gets new dates, because the device's clock may have been fast.
 */
export function upToDate<Search extends SearchParams>(search: Search): Search {
  const isMade = search.stayDurationType !== 'monthly' || search.nights > 1
  return isMade ? notBeforeToday(search) : redated(search, datesFrom(clock.firstCheckIn(), 'daily'))
}
