import { createLoad } from '@/core/state/load'
import type { PropertyRecord } from '@/homes/types'

import type { ResultPages } from './shared/findPages'
import type { Facility, FilterCap, SearchLocation } from './types'

const slice = 'searchReducer'

/** The destinations that a typed text may mean. */
export const locationsLoad = createLoad({
  slice,
  names: ['GET_LOCATIONS_START', 'RECEIVE_LOCATIONS', 'GET_LOCATIONS_ERROR'],
  data: { locations: [] as SearchLocation[], searchText: '' },
  loading: 'isLoadingLocationList',
  error: 'locationListError',
  // The slice stores them under other names, and keeps the old ones while new ones load.
  isKeptElsewhere: true,
})

export const facilitiesLoad = createLoad({
  slice,
  names: ['GET_FACILITIES_START', 'RECEIVE_FACILITIES'],
  data: { facilities: [] as Facility[] },
  loading: 'isLoadingFacilities',
})

const noResults: ResultPages<PropertyRecord, FilterCap> = { accommodationList: [], page: 1, hasMore: true }

/** The results for `searchList`. */
export const resultsLoad = createLoad({
  slice,
  names: ['FETCH_ACCOMMODATION_LIST_START', 'FETCH_ACCOMMODATION_LIST_SUCCESS', 'FETCH_ACCOMMODATION_LIST_FAILURE'],
  data: noResults,
  loading: 'isFetching',
  error: 'accommodationListError',
  carriesKey: true,
  // The slice keeps each member of a page as a field of its own.
  isKeptElsewhere: true,
})

/** Homes nearby, which follow a short list of results. */
export const nearbyLoad = createLoad({
  slice,
  names: [
    'FETCH_NEARBY_ACCOMMODATION_LIST_START',
    'FETCH_NEARBY_ACCOMMODATION_LIST_SUCCESS',
    'FETCH_NEARBY_ACCOMMODATION_LIST_FAILURE',
  ],
  /** `hasLocation` tells whether the homes were searched around a point. Their distances only matter then. */
  data: { nearbyAccommodationList: [] as PropertyRecord[], hasLocation: true },
  loading: 'isFetchingNearby',
  carriesKey: true,
})
