import { DEFAULT_SELECTED_GUEST, type StayDurationType } from '@/core/constants'
import { clock } from '@/core/time/clock'
import { addDays, daysBetween, type Day } from '@/core/time/day'
import { toggled } from '@/core/toggled'

import { bookedDuration, completeStay } from '../stay'
import type { SearchListParams, SearchPropertyType } from '../types'
import { datesFrom, toPossibleDates, type CheckDates } from './possibleDates'

/** A search in an open form. */
export interface SearchDraft extends Pick<
  SearchListParams,
  | 'location'
  | 'stayDurationType'
  | 'selectedPropertyTypes'
  | 'selectedUnitTypes'
  | 'selectedSellTypes'
  | 'flexible'
  | 'parentBookingId'
  | 'numberOfGuests'
  | 'childAges'
> {
  dates: Record<StayDurationType, CheckDates>
}

/** Makes the draft of an earlier search. */
export function toDraft(search: SearchListParams): SearchDraft {
  const { location, selectedPropertyTypes, selectedUnitTypes, selectedSellTypes, flexible } = search
  const { parentBookingId, numberOfGuests, childAges } = search
  const { checkInDate, checkOutDate, stayDurationType } = completeStay(search)
  return moveDraftToPossibleDays({
    location,
    stayDurationType,
    selectedPropertyTypes,
    selectedUnitTypes,
    selectedSellTypes,
    flexible,
    parentBookingId,
    numberOfGuests,
    childAges,
    dates: {
      daily: datesFrom(checkInDate, 'daily'),
      monthly: datesFrom(checkInDate, 'monthly'),
      yearly: datesFrom(checkInDate, 'yearly'),
      [stayDurationType]: { checkInDate, checkOutDate },
    },
  })
}

/** The dates of each type of stay, and the chosen type. */
export type StayTabs = Pick<SearchDraft, 'dates' | 'stayDurationType'>

/** The dates that are shown and searched. */
export const draftDates = ({ dates, stayDurationType }: StayTabs) => dates[stayDurationType]

/** The length of the stay in months or years, or 1 for a daily stay. */
export function draftDuration(draft: StayTabs): number {
  const { checkInDate, checkOutDate } = draftDates(draft)
  const nights = daysBetween(checkInDate, checkOutDate)
  return bookedDuration({ checkInDate, checkOutDate, nights, stayDurationType: draft.stayDurationType })
}

/** Moves dates that begin too early. */
export function moveDraftToPossibleDays(draft: SearchDraft): SearchDraft {
  const { daily, monthly, yearly } = draft.dates
  const first = clock.firstCheckIn()
  const isPossible = [daily, monthly, yearly].every(({ checkInDate }) => checkInDate >= first)
  if (isPossible || draft.parentBookingId) return draft
  return {
    ...draft,
    dates: { daily: toPossibleDates(daily), monthly: toPossibleDates(monthly), yearly: toPossibleDates(yearly) },
  }
}

export function chooseStayType(draft: SearchDraft, stayDurationType: StayDurationType): SearchDraft {
  if (stayDurationType === draft.stayDurationType) return draft
  // Homes by the day are always furnished.
  if (stayDurationType === 'daily') return { ...draft, stayDurationType, selectedSellTypes: [] }
  return { ...draft, stayDurationType, flexible: true }
}

/**
 * Changes the dates. Without a check-out the stay keeps its length. A short stay becomes a daily one and a long stay a
 * monthly one, except for yearly stays.
 */
export function chooseDates(draft: SearchDraft, checkIn = clock.firstCheckIn(), checkOut?: Day): SearchDraft {
  const type = draft.stayDurationType
  const { checkInDate, checkOutDate, stayDurationType } = completeStay({
    checkInDate: checkIn,
    checkOutDate: checkOut ?? datesFrom(checkIn, type, draftDuration(draft)).checkOutDate,
    stayDurationType: type === 'yearly' ? 'yearly' : 'daily',
  })
  const dates = { ...draft.dates, [stayDurationType]: { checkInDate, checkOutDate } }
  return chooseStayType({ ...draft, dates }, stayDurationType)
}

/** Changes the length of the stay in months or years. */
export function chooseDuration(draft: SearchDraft, count: number): SearchDraft {
  const { checkInDate, checkOutDate } = datesFrom(draftDates(draft).checkInDate, draft.stayDurationType, count)
  return chooseDates(draft, checkInDate, checkOutDate)
}

/** Adds or removes a value. "all" empties the list. */
export function toggleOption<Value>(chosen: Value[], value: Value | 'all'): Value[] {
  return value === 'all' ? [] : toggled(chosen, value)
}

/** Chooses a type of home. Searches for houses only, or for long stays, become flexible. */
export function choosePropertyType(draft: SearchDraft, value: SearchPropertyType | 'all'): SearchDraft {
  const selectedPropertyTypes = toggleOption(draft.selectedPropertyTypes, value)
  const isHouse = selectedPropertyTypes.join() === 'house'
  return {
    ...draft,
    selectedPropertyTypes,
    flexible: draft.flexible || isHouse || draft.stayDurationType !== 'daily',
  }
}

/** The chosen furnishing, as far as the type of stay allows it. Homes by the day are always furnished. */
export const possibleSellTypes = ({ stayDurationType, selectedSellTypes }: SearchDraft) =>
  stayDurationType === 'daily' ? selectedSellTypes.filter(type => type !== 'Unfurnished') : selectedSellTypes

/** The search that the form describes. The number of guests is only used for daily stays. */
export function toSearch(edited: SearchDraft) {
  const { dates, ...draft } = edited
  const search = { ...draft, ...dates[draft.stayDurationType], selectedSellTypes: possibleSellTypes(edited) }
  return draft.stayDurationType === 'daily'
    ? search
    : { ...search, numberOfGuests: DEFAULT_SELECTED_GUEST, childAges: [] }
}

/** The days on which a stay from `checkIn` can end, when these nights are free. */
export const checkOutDays = (checkIn: Day, nights?: Day[]) =>
  nights?.map(night => (night < checkIn ? night : addDays(night, 1)))
