import { createLoad } from '@/core/state/load'
import type { PropertyRecord } from '@/homes/types'

import type { ResultPages } from './shared/findPages'
import type { Facility, FilterCap, SearchLocation } from './types'

const slice = 'searchReducer'

/** The destinations that match the typed text. */
export const locationsLoad = createLoad({
  slice,
  names: ['GET_LOCATIONS_START', 'RECEIVE_LOCATIONS', 'GET_LOCATIONS_ERROR'],
  data: { locations: [] as SearchLocation[], searchText: '' },
  loading: 'isLoadingLocationList',
  error: 'locationListError',
  // The reducer stores the destinations, so that the old ones stay until the new ones have arrived.
  isKeptElsewhere: true,
})

export const facilitiesLoad = createLoad({
  slice,
  names: ['GET_FACILITIES_START', 'RECEIVE_FACILITIES'],
  data: { facilities: [] as Facility[] },
  loading: 'isLoadingFacilities',
})

const noResults: ResultPages<PropertyRecord, FilterCap> = { accommodationList: [], page: 1, hasMore: true }

/** The results of the search in `searchList`. */
export const resultsLoad = createLoad({
  slice,
  names: ['FETCH_ACCOMMODATION_LIST_START', 'FETCH_ACCOMMODATION_LIST_SUCCESS', 'FETCH_ACCOMMODATION_LIST_FAILURE'],
  data: noResults,
  loading: 'isFetching',
  error: 'accommodationListError',
  carriesKey: true,
  // The reducer stores the loaded pages.
  isKeptElsewhere: true,
})

/** Nearby homes, shown below a short list of results. */
export const nearbyLoad = createLoad({
  slice,
  names: [
    'FETCH_NEARBY_ACCOMMODATION_LIST_START',
    'FETCH_NEARBY_ACCOMMODATION_LIST_SUCCESS',
    'FETCH_NEARBY_ACCOMMODATION_LIST_FAILURE',
  ],
  /** `hasLocation` tells whether the homes were searched around a point. Only then are their distances shown. */
  data: { nearbyAccommodationList: [] as PropertyRecord[], hasLocation: true },
  loading: 'isFetchingNearby',
  carriesKey: true,
})
