import { DEFAULT_SELECTED_GUEST, type StayDurationType } from '@/core/constants'
import { clock } from '@/core/time/clock'
import { addDays, type Day } from '@/core/time/day'
import { initialSearch } from '@/search/shared/initialSearch'
import { datesFrom } from '@/search/shared/possibleDates'
import { readResultsQuery, type ResultsQuery } from '@/search/shared/resultsAddress'
import {
  chooseDates,
  choosePropertyType,
  chooseStayType,
  draftDates,
  toDraft,
  type SearchDraft,
} from '@/search/shared/searchDraft'
import type { SearchPropertyType } from '@/search/types'

/** A search that only has a destination and dates. */
export const anyHome = {
  selectedPropertyTypes: [],
  selectedUnitTypes: [],
  selectedSellTypes: [],
  numberOfGuests: DEFAULT_SELECTED_GUEST,
  childAges: [],
}

/** The first search of the home tab: a month from next week on. */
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

/** The search of results that were reloaded in the browser, read from their address. */
export function reloadedDraft(query: ResultsQuery): SearchDraft {
  const start = homeDraft()
  const { search } = readResultsQuery(query)
  if (!search.location) return start
  const listed = toDraft({ ...initialSearch(), ...search })
  return { ...listed, dates: { ...start.dates, [listed.stayDurationType]: draftDates(listed) } }
}

/** Chooses the type of the stay. The chosen furniture is kept, although a daily stay does not offer it. */
export const chooseHomeStay = (draft: SearchDraft, type: StayDurationType): SearchDraft => ({
  ...chooseStayType(draft, type),
  selectedSellTypes: draft.selectedSellTypes,
})

/** Chooses a type of home. A search for houses only becomes a monthly stay. */
export function chooseHomeType(draft: SearchDraft, value: SearchPropertyType | 'all'): SearchDraft {
  const next = choosePropertyType(draft, value)
  const isHouse = next.selectedPropertyTypes.join() === 'house'
  return isHouse && next.stayDurationType === 'daily' ? chooseHomeStay(next, 'monthly') : next
}

/** Chooses dates, which can change the type of the stay. Whether they are flexible stays as it was. */
export const chooseHomeDates = (draft: SearchDraft, checkIn: Day, checkOut: Day): SearchDraft => ({
  ...chooseDates(draft, checkIn, checkOut),
  selectedSellTypes: draft.selectedSellTypes,
  flexible: draft.flexible,
})
