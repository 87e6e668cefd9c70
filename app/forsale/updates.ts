import { createAction } from '@reduxjs/toolkit'

import type { SaleRecord } from '@/homes/types'
import type { ResultPages } from '@/search/shared/findPages'

import { buySellActionTypes } from './actionTypes'
import type { BuyOffer, BuySellSearchParams, SaleFilter, SaleFilterCap, SelectedSaleProperty } from './types'

/** The plain actions of the for-sale slice. */
export const updateSearch = createAction<BuySellSearchParams>(buySellActionTypes.BUY_SELL_UPDATE_SEARCH)
export const updateSearchList = createAction<BuySellSearchParams>(buySellActionTypes.BUY_SELL_UPDATE_SEARCH_LIST)
export const updateSearchId = createAction<{ search_id: string }>(buySellActionTypes.BUY_SELL_UPDATE_SEARCH_ID)
export const updateSelectedAccommodation = createAction(
  buySellActionTypes.BUY_SELL_UPDATE_SELECTED_ACCOMMODATION,
  (accommodation: SelectedSaleProperty) => ({ payload: { accommodation } }),
)

export const applyFilter = createAction<Partial<SaleFilter>>(buySellActionTypes.BUY_SELL_APPLY_FILTER)
export const applyPropertyTypeFilter = createAction<Pick<SaleFilter, 'selectedPropertyTypes'>>(
  buySellActionTypes.BUY_SELL_APPLY_PROPERTY_TYPE_FILTER,
)
export const applyUnitTypeFilter = createAction<Pick<SaleFilter, 'selectedUnitTypes'>>(
  buySellActionTypes.BUY_SELL_APPLY_UNIT_TYPE_FILTER,
)
export const resetFilter = createAction(buySellActionTypes.BUY_SELL_RESET_FILTER)
export const resetPrice = createAction(buySellActionTypes.BUY_SELL_RESET_PRICE)

export const resetAccommodationList = createAction(buySellActionTypes.BUY_SELL_RESET_ACCOMMODATION_LIST)
export const fetchAccommodationListStart = createAction(buySellActionTypes.BUY_SELL_FETCH_ACCOMMODATION_LIST_START)
export const fetchAccommodationListSuccess = createAction<ResultPages<SaleRecord, SaleFilterCap>>(
  buySellActionTypes.BUY_SELL_FETCH_ACCOMMODATION_LIST_SUCCESS,
)

export const updateOfferData = createAction(
  buySellActionTypes.BUY_SELL_SET_OFFER_DATA,
  (offerData: BuyOffer | null) => ({
    payload: { offerData },
  }),
)
export const setSelectedOfferId = createAction<{ selectedOfferId: string }>(
  buySellActionTypes.BUY_SELL_SET_SELECTED_OFFER_ID,
)
export const setPaymentType = createAction<string>(buySellActionTypes.BUY_SELL_SET_PAYMENT_TYPE)
