import { createAction } from '@reduxjs/toolkit'

import type { SaleRecord } from '@/homes/types'
import type { ResultPages } from '@/search/shared/findPages'

import { buySellActionTypes } from './actionTypes'
import type { AppliedSaleFilter, BuySellSearchParams, SaleFilterCap, SelectedSaleProperty } from './types'

export const updateSearch = createAction<BuySellSearchParams>(buySellActionTypes.BUY_SELL_UPDATE_SEARCH)
export const updateSearchList = createAction<BuySellSearchParams>(buySellActionTypes.BUY_SELL_UPDATE_SEARCH_LIST)
export const updateSearchId = createAction<{ search_id: string }>(buySellActionTypes.BUY_SELL_UPDATE_SEARCH_ID)
export const updateSelectedAccommodation = createAction(
  buySellActionTypes.BUY_SELL_UPDATE_SELECTED_ACCOMMODATION,
  (accommodation: SelectedSaleProperty) => ({ payload: { accommodation } }),
)

export const applyFilter = createAction<Partial<AppliedSaleFilter>>(buySellActionTypes.BUY_SELL_APPLY_FILTER)
export const resetFilter = createAction(buySellActionTypes.BUY_SELL_RESET_FILTER)
export const resetPrice = createAction(buySellActionTypes.BUY_SELL_RESET_PRICE)

export const resetAccommodationList = createAction(buySellActionTypes.BUY_SELL_RESET_ACCOMMODATION_LIST)
export const fetchSaleResultsStart = createAction(buySellActionTypes.BUY_SELL_FETCH_ACCOMMODATION_LIST_START)
export const fetchSaleResultsSuccess = createAction<ResultPages<SaleRecord, SaleFilterCap>>(
  buySellActionTypes.BUY_SELL_FETCH_ACCOMMODATION_LIST_SUCCESS,
)
