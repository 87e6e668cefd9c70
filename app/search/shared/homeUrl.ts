import { homePath, makeQuery, type HomeInUrl } from '@/core/links/urls'
import type { AppThunk } from '@/core/state/redux'
import { formatDayDashed } from '@/core/time/day'

import { doUpdateSearch } from '../actions'
import { readStay } from '../linkedSearch'
import type { SearchParams } from '../types'

/** The query parameters that describe a stay in the URL of a home's page. */
export type StayQuery = Record<'nights' | 'guest' | 'searchType' | 'checkIn', string>

type StayInUrl = Pick<SearchParams, 'nights' | 'numberOfGuests' | 'stayDurationType' | 'checkInDate'>

export const toStayQuery = (stay: StayInUrl): StayQuery => ({
  nights: String(stay.nights),
  guest: String(stay.numberOfGuests),
  searchType: stay.stayDurationType,
  checkIn: formatDayDashed(stay.checkInDate),
})

/** Returns the URL of a home's page for a stay, without the domain. */
export function homeUrl(home: HomeInUrl, stay: StayInUrl): string | undefined {
  const path = homePath('property', home)
  return path && path + makeQuery(toStayQuery(stay))
}

/** Reads the stay from the URL of a home's page, and makes it the current one. */
export const searchByStay =
  (query: Partial<StayQuery>): AppThunk =>
  dispatch => {
    const { guests: numberOfGuests, ...stay } = readStay(query)
    dispatch(doUpdateSearch({ ...stay, location: null, numberOfGuests }))
  }
