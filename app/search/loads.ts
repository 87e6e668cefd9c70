import { createLoad } from '@/core/state/load'

import type { Facility, Named, SearchLocation } from './types'

const slice = 'searchReducer'

/** The destinations that a typed text may mean. */
export const locationsLoad = createLoad({
  slice,
  names: ['GET_LOCATIONS_START', 'RECEIVE_LOCATIONS', 'GET_LOCATIONS_ERROR'],
  data: { locations: [] as SearchLocation[], searchText: '' },
  loading: 'isLoadingLocationList',
  error: 'locationListError',
  // The slice keeps them under other names, and the ones before while the next are on their way.
  isKeptElsewhere: true,
})

export const facilitiesLoad = createLoad({
  slice,
  names: ['GET_FACILITIES_START', 'RECEIVE_FACILITIES'],
  data: { facilities: [] as Facility[] },
  loading: 'isLoadingFacilities',
})

/** The areas that a filter can offer; every page of results brings them too. */
export const areasLoad = createLoad({
  slice,
  names: ['GET_AREAS_START', 'RECEIVE_AREAS'],
  data: { areas: [] as Named[] },
  loading: 'isLoadingAreas',
})
