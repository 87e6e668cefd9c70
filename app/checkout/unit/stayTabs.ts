import type { StayDurationType } from '@/core/constants'
import { addDays, addMonths, type Day } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'
import { datesFrom, toPossibleDates, type CheckDates } from '@/search/shared/possibleDates'
import { draftDuration, type StayTabs } from '@/search/shared/searchDraft'
import type { SearchParams } from '@/search/types'

type SearchedStay = Pick<SearchParams, 'checkInDate' | 'checkOutDate' | 'stayDurationType'>

/** The tabs for a stay: its own tab shows it, the others keep their dates, or else begin on the same day. */
export function tabsFor(stay: SearchedStay, before?: StayTabs): StayTabs {
  const { checkInDate, checkOutDate, stayDurationType } = stay
  const others = before?.dates ?? {
    daily: datesFrom(checkInDate, 'daily'),
    monthly: datesFrom(checkInDate, 'monthly'),
    yearly: datesFrom(checkInDate, 'yearly'),
  }
  return { stayDurationType, dates: { ...others, [stayDurationType]: { checkInDate, checkOutDate } } }
}

/** How many months or years a tab holds. */
export const lengthOf = ({ dates }: StayTabs, stayDurationType: StayDurationType) =>
  draftDuration({ dates, stayDurationType })

/** The stay of another tab. Unless it is an extension, it begins on the first possible day at the earliest. */
export function stayOfTab({ dates }: StayTabs, stayDurationType: StayDurationType, extendedFrom?: Day): SearchedStay {
  const stay = dates[stayDurationType]
  return { stayDurationType, ...(stay.checkInDate === extendedFrom ? stay : toPossibleDates(stay)) }
}

/** The stay for the chosen days: monthly from 25 nights on. Without a check-out its length does not change. */
export function stayOfRange(tabs: StayTabs, checkInDate: Day, checkOutDate?: Day): SearchedStay {
  const { stayDurationType: type } = tabs
  const until = checkOutDate ?? datesFrom(checkInDate, type, lengthOf(tabs, type)).checkOutDate
  const { numberOfMonths } = calculateStayDuration(checkInDate, until)
  return { stayDurationType: numberOfMonths > 0 ? 'monthly' : 'daily', checkInDate, checkOutDate: until }
}

/** The stay with another number of months or years, and perhaps another first day. */
export function stayOfLength(tabs: StayTabs, count: number, from?: Day): SearchedStay {
  const { stayDurationType, dates } = tabs
  return { stayDurationType, ...datesFrom(from ?? dates[stayDurationType].checkInDate, stayDurationType, count) }
}

/** Moves the stays of all tabs to another first day. */
export function beginOn(day: Day, { dates, stayDurationType }: StayTabs): StayTabs {
  const moved = ({ checkInDate, checkOutDate }: CheckDates): CheckDates => {
    const { numberOfMonths, numberOfDays } = calculateStayDuration(checkInDate, checkOutDate)
    return { checkInDate: day, checkOutDate: addDays(addMonths(day, numberOfMonths), numberOfDays) }
  }
  const { daily, monthly, yearly } = dates
  return { stayDurationType, dates: { daily: moved(daily), monthly: moved(monthly), yearly: moved(yearly) } }
}
