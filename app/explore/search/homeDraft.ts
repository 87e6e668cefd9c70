import { DEFAULT_SELECTED_GUEST, type StayDurationType } from '@/core/constants'
import { clock } from '@/core/time/clock'
import { addDays, type Day } from '@/core/time/day'
import { initialSearch } from '@/search/shared/initialSearch'
import { datesFrom } from '@/search/shared/possibleDates'
import { readResultsQuery, type ResultsQuery } from '@/search/shared/resultsUrl'
import {
  chooseDates,
  choosePropertyType,
  chooseStayType,
  draftDates,
  toDraft,
  type SearchDraft,
} from '@/search/shared/searchDraft'
import type { SearchPropertyType } from '@/search/types'

/** Search settings that match any home. */
export const anyHome = {
  selectedPropertyTypes: [],
  selectedUnitTypes: [],
  selectedSellTypes: [],
  numberOfGuests: DEFAULT_SELECTED_GUEST,
  childAges: [],
}

/** Returns the initial search of the home tab: a month, starting in a week. */
export function homeDraft(): SearchDraft {
  const nextWeek = addDays(clock.today(), 7)
  return {
    ...anyHome,
    location: null,
    stayDurationType: 'monthly',
    flexible: true,
    parentBookingId: null,
    dates: {
      daily: datesFrom(clock.firstCheckIn(), 'daily'),
      monthly: datesFrom(nextWeek, 'monthly'),
      yearly: datesFrom(nextWeek, 'yearly'),
    },
  }
}

/** Reads the search from the URL of the results after a browser reload. */
export function reloadedDraft(query: ResultsQuery): SearchDraft {
  const start = homeDraft()
  const { search } = readResultsQuery(query)
  if (!search.location) return start
  const listed = toDraft({ ...initialSearch(), ...search })
  return { ...listed, dates: { ...start.dates, [listed.stayDurationType]: draftDates(listed) } }
}

/** Changes the type of stay. The selected furnishing is kept, even if a daily stay does not offer it. */
export const chooseHomeStay = (draft: SearchDraft, type: StayDurationType): SearchDraft => ({
  ...chooseStayType(draft, type),
  selectedSellTypes: draft.selectedSellTypes,
})

/** Adds or removes a type of home. A daily search for houses only becomes monthly. */
export function chooseHomeType(draft: SearchDraft, value: SearchPropertyType | 'all'): SearchDraft {
  const next = choosePropertyType(draft, value)
  const isHouse = next.selectedPropertyTypes.join() === 'house'
  return isHouse && next.stayDurationType === 'daily' ? chooseHomeStay(next, 'monthly') : next
}

/** Changes the dates, and the type of stay if necessary. All other settings are kept. */
export const chooseHomeDates = (draft: SearchDraft, checkIn: Day, checkOut: Day): SearchDraft => ({
  ...chooseDates(draft, checkIn, checkOut),
  selectedSellTypes: draft.selectedSellTypes,
  flexible: draft.flexible,
})
