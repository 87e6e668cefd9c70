import { toTexts } from '@/core/links/urls'
import { createAppSelector, type AppThunk } from '@/core/state/redux'

import { applyFilter, doUpdateSearchList, resetFilter } from '../actions'
import { readSearchLink } from '../linkedSearch'
import { getAppliedFilter, getSearchList } from '../selectors'
import { toLinkQuery } from '../shareLink'

/** The query parameters in the URL of the results screen: those of the share link, and some that only the app reads. */
export const resultsParameters = [
  'destination',
  'destinationId',
  'destinationCategory',
  'checkIn',
  'checkOut',
  'searchType',
  'nights',
  'duration',
  'guest',
  'children',
  'provider',
  'sortBy',
  'sortOrder',
  'hotelName',
  'bottomPrice',
  'upperPrice',
  'instant',
  'unitType',
  'propTypeId',
  'facilityId',
  'unitFacility',
  'areaId',
  'buildingId',
  'sellType',
  'flexible',
  'isFiltered',
  'propertyOption',
] as const

export type ResultsQuery = Partial<Record<(typeof resultsParameters)[number], string>>

export const getResultsQuery = createAppSelector(
  [getSearchList, getAppliedFilter, state => state.searchReducer.hasFilter],
  (search, filter, isFiltered): ResultsQuery =>
    // Without a destination there are no results to restore.
    search.location
      ? {
          ...toTexts(toLinkQuery(search, search.location, filter, 'children')),
          flexible: search.flexible ? 'true' : '',
          isFiltered: isFiltered ? 'true' : '',
          propertyOption: filter.selectedPropertyOptions.join(','),
        }
      : {},
)

export function readResultsQuery(query: ResultsQuery) {
  const { search, filter } = readSearchLink(query)
  return { search: { ...search, flexible: Boolean(query.flexible) }, filter }
}

/** Restores the search from a URL, unless it is already the current one. */
export const searchByUrl =
  (query: ResultsQuery): AppThunk =>
  (dispatch, getState) => {
    const searched = Object.entries(getResultsQuery(getState()))
    const isSearched = searched.every(([name, value]) => (query[name as keyof ResultsQuery] ?? '') === value)
    if (isSearched && searched.length > 0) return
    const { search, filter } = readResultsQuery(query)
    dispatch(doUpdateSearchList(search))
    const selectedPropertyOptions = (query.propertyOption ?? '').split(',').filter(Boolean)
    dispatch(query.isFiltered ? applyFilter({ ...filter, selectedPropertyOptions }) : resetFilter())
  }
