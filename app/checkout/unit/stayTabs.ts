import type { StayDurationType } from '@/core/constants'
import { addDays, addMonths, type Day } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'
import { datesFrom, toPossibleDates, type CheckDates } from '@/search/shared/possibleDates'
import { draftDuration, type StayTabs } from '@/search/shared/searchDraft'
import type { SearchParams } from '@/search/types'

type SearchedStay = Pick<SearchParams, 'checkInDate' | 'checkOutDate' | 'stayDurationType'>

/** Puts a stay into the tab of its type. The other tabs keep their dates from `before`, or begin on the same day. */
export function tabsFor(stay: SearchedStay, before?: StayTabs): StayTabs {
  const { checkInDate, checkOutDate, stayDurationType } = stay
  const others = before?.dates ?? {
    daily: datesFrom(checkInDate, 'daily'),
    monthly: datesFrom(checkInDate, 'monthly'),
    yearly: datesFrom(checkInDate, 'yearly'),
  }
  return { stayDurationType, dates: { ...others, [stayDurationType]: { checkInDate, checkOutDate } } }
}

/** The length of the stay in a tab, in months or years. */
export const lengthOf = ({ dates }: StayTabs, stayDurationType: StayDurationType) =>
  draftDuration({ dates, stayDurationType })

/**
 * The stay in a tab. If its check-in day is too early, the stay moves to the first possible day, except in an
 * extension.
 */
export function stayOfTab({ dates }: StayTabs, stayDurationType: StayDurationType, extendedFrom?: Day): SearchedStay {
  const stay = dates[stayDurationType]
  return { stayDurationType, ...(stay.checkInDate === extendedFrom ? stay : toPossibleDates(stay)) }
}

/**
 * The stay for the days that the guest has chosen in the calendar. From 25 nights on, the stay is monthly. Without a
 * check-out day, the stay keeps its length.
 */
export function stayOfRange(tabs: StayTabs, checkInDate: Day, checkOutDate?: Day): SearchedStay {
  const { stayDurationType: type } = tabs
  const until = checkOutDate ?? datesFrom(checkInDate, type, lengthOf(tabs, type)).checkOutDate
  const { numberOfMonths } = calculateStayDuration(checkInDate, until)
  return { stayDurationType: numberOfMonths > 0 ? 'monthly' : 'daily', checkInDate, checkOutDate: until }
}

/** The stay with a new length in months or years. `from` is a new check-in day. */
export function stayOfLength(tabs: StayTabs, count: number, from?: Day): SearchedStay {
  const { stayDurationType, dates } = tabs
  return { stayDurationType, ...datesFrom(from ?? dates[stayDurationType].checkInDate, stayDurationType, count) }
}

/** Moves the stays of all tabs to another check-in day. */
export function beginOn(day: Day, { dates, stayDurationType }: StayTabs): StayTabs {
  const moved = ({ checkInDate, checkOutDate }: CheckDates): CheckDates => {
    const { numberOfMonths, numberOfDays } = calculateStayDuration(checkInDate, checkOutDate)
    return { checkInDate: day, checkOutDate: addDays(addMonths(day, numberOfMonths), numberOfDays) }
  }
  const { daily, monthly, yearly } = dates
  return { stayDurationType, dates: { daily: moved(daily), monthly: moved(monthly), yearly: moved(yearly) } }
}
