import { createAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/state/actionTypes'
import type { Day } from '@/core/day'

import type { ResultPages } from './shared/findPages'
import type { AppliedFilter, FilterCap, Named, PropertyRecord, SearchListParams, SearchParams } from './types'

/** The plain actions of the search slice. */
export const updateSearch = createAction<SearchParams>(actionTypes.UPDATE_SEARCH)
export const updateSearchList = createAction<SearchListParams>(actionTypes.UPDATE_SEARCH_LIST)
export const updateSearchId = createAction<{ search_id: string }>(actionTypes.UPDATE_SEARCH_ID)
export const receiveServerTime = createAction<{ checkInDate: Day; checkOutDate: Day }>(actionTypes.RECEIVE_SERVER_TIME)

export const receiveBuildings = createAction<{ buildings: Named[] }>(actionTypes.RECEIVE_BUILDINGS)

export const resetFilter = createAction(actionTypes.RESET_FILTER)
export const resetPrice = createAction(actionTypes.RESET_PRICE)
export const applyFilter = createAction<Partial<AppliedFilter>>(actionTypes.APPLY_FILTER)
export const completeAccommodationPrices = createAction<{ min: number; max: number }>(
  actionTypes.COMPLETE_ACCOMMODATION_PRICES,
)

export const resetAccommodationList = createAction(actionTypes.RESET_ACCOMMODATION_LIST)
export const fetchAccommodationListStart = createAction(actionTypes.FETCH_ACCOMMODATION_LIST_START)
export const fetchAccommodationListSuccess = createAction<ResultPages<PropertyRecord, FilterCap>>(
  actionTypes.FETCH_ACCOMMODATION_LIST_SUCCESS,
)
/** Null in place of a text says that the user has cut the load off. */
export const fetchAccommodationListFailure = createAction<{ accommodationListError: string | null }>(
  actionTypes.FETCH_ACCOMMODATION_LIST_FAILURE,
)
