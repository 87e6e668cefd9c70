import { createAction } from '@reduxjs/toolkit'

import type { PropertyRecord } from '@/homes/types'

import { searchActionTypes } from './actionTypes'
import type { ResultPages } from './shared/findPages'
import type { AppliedFilter, FilterCap, SearchListParams, SearchParams } from './types'

export const updateSearch = createAction<SearchParams>(searchActionTypes.UPDATE_SEARCH)
export const updateSearchList = createAction<SearchListParams>(searchActionTypes.UPDATE_SEARCH_LIST)
export const updateSearchId = createAction<{ search_id: string }>(searchActionTypes.UPDATE_SEARCH_ID)

export const resetFilter = createAction(searchActionTypes.RESET_FILTER)
export const resetPrice = createAction(searchActionTypes.RESET_PRICE)
export const applyFilter = createAction<Partial<AppliedFilter>>(searchActionTypes.APPLY_FILTER)
export const completeAccommodationPrices = createAction<{ min: number; max: number }>(
  searchActionTypes.COMPLETE_ACCOMMODATION_PRICES,
)

export const resetAccommodationList = createAction(searchActionTypes.RESET_ACCOMMODATION_LIST)
export const fetchAccommodationListStart = createAction(searchActionTypes.FETCH_ACCOMMODATION_LIST_START)
export const fetchAccommodationListSuccess = createAction<ResultPages<PropertyRecord, FilterCap>>(
  searchActionTypes.FETCH_ACCOMMODATION_LIST_SUCCESS,
)
/** The error is null if the load was cancelled. */
export const fetchAccommodationListFailure = createAction<{ accommodationListError: string | null }>(
  searchActionTypes.FETCH_ACCOMMODATION_LIST_FAILURE,
)
