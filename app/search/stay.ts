import type { StayDurationType } from '@/core/constants'
import { clock } from '@/core/time/clock'
import { addDays, addMonths, daysBetween, type Day } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'

import { datesFrom, withNewDates, toPossibleDates } from './shared/possibleDates'
import type { SearchParams } from './types'

/** A daily stay with more nights than this becomes a monthly one. */
const MAX_DAILY_NIGHTS = 24
const MIN_YEARLY_NIGHTS = 365

type StaySpan = Pick<SearchParams, 'checkInDate' | 'checkOutDate' | 'nights' | 'stayDurationType' | 'chosenNights'>

/** Fills in the missing fields of a stay. If `checkOutDate` is given, `nights` is ignored. */
export function completeStay(known: Partial<StaySpan>): StaySpan {
  const { checkInDate = clock.firstCheckIn(), stayDurationType = 'daily' } = known
  const given = Math.max(
    1,
    known.checkOutDate ? daysBetween(checkInDate, known.checkOutDate) : Math.abs(known.nights || 1),
  )
  const checkOutDate = findCheckOut(checkInDate, given, stayDurationType)
  const nights = daysBetween(checkInDate, checkOutDate)
  const isInNights = stayDurationType === 'daily' || (stayDurationType === 'monthly' && nights === known.chosenNights)
  const chosenNights = isInNights && nights > MAX_DAILY_NIGHTS ? nights : undefined
  return {
    checkInDate,
    checkOutDate,
    nights,
    stayDurationType: chosenNights ? 'monthly' : stayDurationType,
    chosenNights,
  }
}

/** Returns the check-out date. Monthly and yearly stays that are too short are extended to a full month or year. */
function findCheckOut(checkIn: Day, nights: number, type: StayDurationType): Day {
  if (type === 'monthly' && nights <= MAX_DAILY_NIGHTS) return addMonths(checkIn, 1)
  if (type === 'yearly' && nights < MIN_YEARLY_NIGHTS) return addMonths(checkIn, 12)
  return addDays(checkIn, nights)
}

const countMonths = ({ checkInDate, checkOutDate }: StaySpan) =>
  Math.max(1, calculateStayDuration(checkInDate, checkOutDate).numberOfMonths)

/** Returns the number of full years between check-in and check-out. */
function countYears({ checkInDate, checkOutDate }: StaySpan): number {
  let years = 0
  while (addMonths(checkInDate, 12 * (years + 1)) <= checkOutDate) years++
  return years
}

/** Returns the duration to book: months, years (rounded up), or always 1 for a daily stay. */
export function bookedDuration(stay: StaySpan): number {
  if (stay.stayDurationType === 'monthly') return countMonths(stay)
  if (stay.stayDurationType === 'daily') return 1
  const years = countYears(stay)
  return addMonths(stay.checkInDate, 12 * years) < stay.checkOutDate ? years + 1 : years
}

/** Returns the duration to search for: nights, months or full years. */
export function searchedDuration(stay: StaySpan): number {
  if (stay.stayDurationType === 'monthly') return countMonths(stay)
  return stay.stayDurationType === 'daily' ? stay.nights : Math.max(1, countYears(stay))
}

/** Moves a search whose check-in has passed to the first possible dates. The extension of a booking keeps its dates. */
export function notBeforeToday<Search extends SearchParams>(search: Search): Search {
  return search.parentBookingId ? search : withNewDates(search, toPossibleDates(search, clock.today()))
}

/**
 * Moves the dates of a search if they have passed. An unchanged initial search (monthly, with a single night) always
 * starts on the first possible day, because the device's clock may have been wrong when the search was created.
 */
export function upToDate<Search extends SearchParams>(search: Search): Search {
  const isEdited = search.stayDurationType !== 'monthly' || search.nights > 1
  return isEdited ? notBeforeToday(search) : withNewDates(search, datesFrom(clock.firstCheckIn(), 'daily'))
}
