import { createLoad } from '@/core/state/load'
import type { SaleRecord } from '@/homes/types'
import type { ResultPages } from '@/search/shared/findPages'
import type { Facility } from '@/search/types'

import type { BuySellLocation, BuySellProperty, SaleFilterCap } from './types'

const slice = 'buySellReducer'

export const salePlacesLoad = createLoad({
  slice,
  names: ['BUY_SELL_GET_LOCATIONS_START', 'BUY_SELL_RECEIVE_LOCATIONS', 'BUY_SELL_GET_LOCATIONS_ERROR'],
  data: { locations: [] as BuySellLocation[] },
  loading: 'isLoadingLocationList',
  error: 'locationListError',
  // The reducer stores the destinations as `locationList`.
  isKeptElsewhere: true,
})

export const saleFacilitiesLoad = createLoad({
  slice,
  names: ['BUY_SELL_GET_FACILITIES_START', 'BUY_SELL_RECEIVE_FACILITIES'],
  data: { facilities: [] as Facility[] },
  loading: 'isLoadingFacilities',
})

export const saleHomeLoad = createLoad({
  slice,
  names: [
    'BUY_SELL_FETCH_ACCOMMODATION_DATA_START',
    'BUY_SELL_FETCH_ACCOMMODATION_DATA_SUCCESS',
    'BUY_SELL_FETCH_ACCOMMODATION_DATA_FAILURE',
  ],
  data: { accommodationData: null as BuySellProperty | null },
  loading: 'isLoadingAccommodationData',
  error: 'accommodationDataError',
  carriesKey: true,
})

const noSaleResults: ResultPages<SaleRecord, SaleFilterCap> = { accommodationList: [], page: 1, hasMore: true }

/** The results of the search in `searchList`. */
export const saleResultsLoad = createLoad({
  slice,
  names: [
    'BUY_SELL_FETCH_ACCOMMODATION_LIST_START',
    'BUY_SELL_FETCH_ACCOMMODATION_LIST_SUCCESS',
    'BUY_SELL_FETCH_ACCOMMODATION_LIST_FAILURE',
  ],
  data: noSaleResults,
  loading: 'isLoading',
  error: 'accommodationListError',
  carriesKey: true,
  // The reducer stores the loaded pages.
  isKeptElsewhere: true,
})
