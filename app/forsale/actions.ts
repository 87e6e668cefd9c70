import { createAction } from '@reduxjs/toolkit'

import { getCallerKey } from '@/account/selectors'
import { actionTypes } from '@/core/state/actionTypes'
import { segmentOf } from '@/core/address'
import { DEFAULT_ERROR_MESSAGE, STORAGE_KEY } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { golangApi } from '@/core/httpClient'
import type { AppThunk } from '@/core/state/redux'
import { loadReferenceList } from '@/core/referenceList'
import { resultOf, type Envelope } from '@/core/result'
import { getIsDataExpired } from '@/core/state/selectors'

import type { BuySellLocation, BuySellProperty, BuySellSearchParams, Facility, SelectedSaleProperty } from './types'

export const getLocationsStart = createAction(actionTypes.BUY_SELL_GET_LOCATIONS_START)
export const receiveLocations = createAction<{ locations: BuySellLocation[] }>(actionTypes.BUY_SELL_RECEIVE_LOCATIONS)
export const getLocationsError = createAction<{ locationListError: string }>(actionTypes.BUY_SELL_GET_LOCATIONS_ERROR)
export const getFacilitiesStart = createAction(actionTypes.BUY_SELL_GET_FACILITIES_START)
export const receiveFacilities = createAction<{ facilities: Facility[] }>(actionTypes.BUY_SELL_RECEIVE_FACILITIES)

interface Destination {
  _id: string
  name: string
  subname?: string
  propertycount?: number
  category: string
  urlname?: string
}

const locationOf = ({
  _id,
  name,
  subname,
  propertycount = 0,
  category,
  urlname = '',
}: Destination): BuySellLocation => ({
  id: _id,
  name: subname ? `${name}, ${subname}` : name,
  propertiesNearby: propertycount,
  category,
  urlName: urlname,
})

export const getLocations = (): AppThunk<Promise<void>> => async dispatch => {
  dispatch(getLocationsStart())
  const result = resultOf(
    await golangApi.get<Envelope<Destination[]>>('autocomplete', { key: envConfig.GOLANG_API_KEY }),
  )
  dispatch(
    result.status === 'success'
      ? receiveLocations({ locations: (result.data ?? []).map(locationOf) })
      : getLocationsError({ locationListError: DEFAULT_ERROR_MESSAGE }),
  )
}

export const getFacilities = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(getFacilitiesStart())
  const facilities = await loadReferenceList(
    STORAGE_KEY.BUY_SELL_FACILITIES,
    getIsDataExpired(getState().appReducer),
    async () => resultOf(await golangApi.get<Envelope<Facility[]>>('facility/get', { key: envConfig.GOLANG_API_KEY })),
  )
  dispatch(receiveFacilities({ facilities }))
}

export const updateSearch = createAction<BuySellSearchParams>(actionTypes.BUY_SELL_UPDATE_SEARCH)
export const updateSearchList = createAction<BuySellSearchParams>(actionTypes.BUY_SELL_UPDATE_SEARCH_LIST)
export const updateSelectedAccommodation = createAction(
  actionTypes.BUY_SELL_UPDATE_SELECTED_ACCOMMODATION,
  (accommodation: SelectedSaleProperty) => ({ payload: { accommodation } }),
)
export const fetchAccommodationDataStart = createAction(actionTypes.BUY_SELL_FETCH_ACCOMMODATION_DATA_START)
export const fetchAccommodationDataSuccess = createAction<{ accommodationData: BuySellProperty }>(
  actionTypes.BUY_SELL_FETCH_ACCOMMODATION_DATA_SUCCESS,
)
export const fetchAccommodationDataFailure = createAction<{ accommodationDataError: string }>(
  actionTypes.BUY_SELL_FETCH_ACCOMMODATION_DATA_FAILURE,
)

/** Sets the search whose results are listed. What is not given stays as it was. */
export const doUpdateSearchList =
  (params: Partial<BuySellSearchParams>): AppThunk =>
  (dispatch, getState) => {
    const search = { ...getState().buySellReducer.search, ...params }
    dispatch(updateSearchList(search))
    dispatch(updateSearch(search))
  }

/** Loads the record of the selected home; nothing when there is none to show. */
export const fetchAccommodationData =
  (): AppThunk<Promise<BuySellProperty | undefined>> => async (dispatch, getState) => {
    const { selectedAccommodation } = getState().buySellReducer
    const name = segmentOf(selectedAccommodation?.urlName)
    dispatch(fetchAccommodationDataStart())
    const query = { rumora_key: getCallerKey(getState()), key: envConfig.GOLANG_API_KEY }
    const reply = name ? await golangApi.get<Envelope<BuySellProperty>>(`property/get/${name}`, query) : undefined
    if (getState().buySellReducer.selectedAccommodation !== selectedAccommodation) return undefined
    const accommodationData = reply?.ok ? reply.data?.data : undefined
    dispatch(
      accommodationData
        ? fetchAccommodationDataSuccess({ accommodationData })
        : fetchAccommodationDataFailure({ accommodationDataError: DEFAULT_ERROR_MESSAGE }),
    )
    return accommodationData
  }
