import { createAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/state/actionTypes'
import type { Day } from '@/core/day'

import type { AppliedFilter, Named, PropertyRecord, SearchListParams, SearchParams } from './types'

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

interface ResultPages {
  /** All pages so far. */
  accommodationList: PropertyRecord[]
  page: number
  hasMore: boolean
  /** What the filter panels can offer for this search. */
  filterCap?: { areas?: Named[]; buildings?: Named[] }
}

export const resetAccommodationList = createAction(actionTypes.RESET_ACCOMMODATION_LIST)
export const fetchAccommodationListStart = createAction(actionTypes.FETCH_ACCOMMODATION_LIST_START)
export const fetchAccommodationListSuccess = createAction<ResultPages>(actionTypes.FETCH_ACCOMMODATION_LIST_SUCCESS)
/** Null in place of a text says that the user has cut the load off. */
export const fetchAccommodationListFailure = createAction<{ accommodationListError: string | null }>(
  actionTypes.FETCH_ACCOMMODATION_LIST_FAILURE,
)
export const fetchNearbyAccommodationListStart = createAction(actionTypes.FETCH_NEARBY_ACCOMMODATION_LIST_START)
export const fetchNearbyAccommodationListSuccess = createAction<{
  nearbyAccommodationList: PropertyRecord[]
  hasLocation: boolean
}>(actionTypes.FETCH_NEARBY_ACCOMMODATION_LIST_SUCCESS)
export const fetchNearbyAccommodationListFailure = createAction(actionTypes.FETCH_NEARBY_ACCOMMODATION_LIST_FAILURE)
