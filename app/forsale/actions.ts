import { createAction } from '@reduxjs/toolkit'

import { getCallerKey } from '@/account/selectors'
import { actionTypes } from '@/core/state/actionTypes'
import { segmentOf } from '@/core/address'
import { DEFAULT_ERROR_MESSAGE, STORAGE_KEY } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { golangApi } from '@/core/httpClient'
import type { AppThunk } from '@/core/state/redux'
import { loadReferenceList } from '@/core/referenceList'
import { listOf, type Envelope } from '@/core/result'
import { getIsDataExpired } from '@/core/state/selectors'

import { facilitiesLoad, locationsLoad, propertyLoad } from './loads'
import type { BuySellLocation, BuySellProperty, BuySellSearchParams, Facility, SelectedSaleProperty } from './types'

interface Destination {
  _id: string
  name: string
  subname?: string
  propertycount?: number
  category: string
  urlname?: string
}

const readLocation = ({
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
  await dispatch(
    locationsLoad.run('all', async signal => {
      const reply = await golangApi.get('autocomplete', { key: envConfig.GOLANG_API_KEY }, { signal })
      const result = listOf<Destination>(reply)
      if (result.status === 'failed') return { ...result, reason: DEFAULT_ERROR_MESSAGE }
      return { status: 'success', data: { locations: result.data.map(readLocation) } }
    }),
  )
}

export const getFacilities = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isExpired = getIsDataExpired(getState().appReducer)
  const fetchList = () => golangApi.get('facility/get', { key: envConfig.GOLANG_API_KEY })
  await dispatch(
    facilitiesLoad.run('all', async () => {
      const facilities = await loadReferenceList<Facility>(STORAGE_KEY.BUY_SELL_FACILITIES, isExpired, fetchList)
      return { status: 'success', data: { facilities } }
    }),
  )
}

export const updateSearch = createAction<BuySellSearchParams>(actionTypes.BUY_SELL_UPDATE_SEARCH)
export const updateSearchList = createAction<BuySellSearchParams>(actionTypes.BUY_SELL_UPDATE_SEARCH_LIST)
export const updateSelectedAccommodation = createAction(
  actionTypes.BUY_SELL_UPDATE_SELECTED_ACCOMMODATION,
  (accommodation: SelectedSaleProperty) => ({ payload: { accommodation } }),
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
    const name = segmentOf(getState().buySellReducer.selectedAccommodation?.urlName)
    const query = { rumora_key: getCallerKey(getState()), key: envConfig.GOLANG_API_KEY }
    const result = await dispatch(
      propertyLoad.run(name ?? '', async signal => {
        const path = `property/get/${name}`
        const reply = name ? await golangApi.get<Envelope<BuySellProperty>>(path, query, { signal }) : undefined
        const accommodationData = reply?.ok ? reply.data?.data : undefined
        return accommodationData
          ? { status: 'success', data: { accommodationData } }
          : { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }
      }),
    )
    return (result?.status === 'success' && result.data.accommodationData) || undefined
  }
