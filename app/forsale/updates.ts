import { createAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/state/actionTypes'
import type { ResultPages } from '@/search/shared/findPages'

import type { AppliedSaleFilter, BuySellSearchParams, SaleFilterCap, SaleRecord, SelectedSaleProperty } from './types'

/** The plain actions of the for-sale slice. */
export const updateSearch = createAction<BuySellSearchParams>(actionTypes.BUY_SELL_UPDATE_SEARCH)
export const updateSearchList = createAction<BuySellSearchParams>(actionTypes.BUY_SELL_UPDATE_SEARCH_LIST)
export const updateSearchId = createAction<{ search_id: string }>(actionTypes.BUY_SELL_UPDATE_SEARCH_ID)
export const updateSelectedAccommodation = createAction(
  actionTypes.BUY_SELL_UPDATE_SELECTED_ACCOMMODATION,
  (accommodation: SelectedSaleProperty) => ({ payload: { accommodation } }),
)

export const applyFilter = createAction<Partial<AppliedSaleFilter>>(actionTypes.BUY_SELL_APPLY_FILTER)
export const resetFilter = createAction(actionTypes.BUY_SELL_RESET_FILTER)
export const resetPrice = createAction(actionTypes.BUY_SELL_RESET_PRICE)

export const resetAccommodationList = createAction(actionTypes.BUY_SELL_RESET_ACCOMMODATION_LIST)
export const fetchAccommodationListStart = createAction(actionTypes.BUY_SELL_FETCH_ACCOMMODATION_LIST_START)
export const fetchAccommodationListSuccess = createAction<ResultPages<SaleRecord, SaleFilterCap>>(
  actionTypes.BUY_SELL_FETCH_ACCOMMODATION_LIST_SUCCESS,
)
