import { getQueryObj } from '@/core/address'
import { createAppSelector, type AppThunk } from '@/core/redux'

import { applyFilter, doUpdateSearchList } from '../actions'
import { getSearchListParams } from '../selectors'
import { sortOf } from '../shareLink'
import type { SortType } from '../types'
import { chosenFrom, filterOfLink, listOf, searchOfLink, type SearchLinkQuery } from './searchLink'

/** What the address of the results says in the browser: what the link says that shares them, and what only whoever comes back is to find again. */
export type ResultsQuery = SearchLinkQuery &
  Partial<
    Record<
      | 'propTypeId'
      | 'sortBy'
      | 'sortOrder'
      | 'hotelName'
      | 'instant'
      | 'unitFacility'
      | 'flexible'
      | 'isFiltered'
      | 'propertyOption',
      string
    >
  >

export const getResultsQuery = createAppSelector(
  [getSearchListParams, state => state.searchReducer.hasFilter, state => state.searchReducer.selectedPropertyOptions],
  ({ pageUrl, flexible }, isFiltered, options): ResultsQuery => ({
    ...getQueryObj(pageUrl.split('?')[1] ?? ''),
    flexible: flexible ? 'true' : '',
    isFiltered: isFiltered ? 'true' : '',
    propertyOption: options.join(','),
  }),
)

/** Searches again what an address says. */
export const searchByAddress =
  (query: ResultsQuery): AppThunk =>
  dispatch => {
    dispatch(
      doUpdateSearchList({
        ...searchOfLink(query),
        selectedPropertyTypes: chosenFrom(['apartment', 'house', 'villa', 'room', 'others'], query.propTypeId),
        flexible: Boolean(query.flexible),
      }),
    )
    if (!query.isFiltered) return
    const sorts: SortType[] = ['PRICE_ASCENDING', 'PRICE_DESCENDING', 'RATING_DESCENDING']
    dispatch(
      applyFilter({
        ...filterOfLink(query),
        sortType: sorts.find(type => Object.values(sortOf(type)).join() === `${query.sortBy},${query.sortOrder}`),
        filterAccommodationName: query.hotelName,
        filterInstant: query.instant === 'true',
        selectedUnitFacilities: listOf(query.unitFacility),
        selectedPropertyOptions: listOf(query.propertyOption),
        guestsFilter: query.searchType === 'daily' ? undefined : Number(query.guest),
      }),
    )
  }
