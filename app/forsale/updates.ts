import { createAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/state/actionTypes'
import type { ResultPages } from '@/search/shared/findPages'

import type {
  BuyOffer,
  BuySellSearchParams,
  SaleFilter,
  SaleFilterCap,
  SaleRecord,
  SelectedSaleProperty,
} from './types'

/** The plain actions of the for-sale slice. */
export const updateSearch = createAction<BuySellSearchParams>(actionTypes.BUY_SELL_UPDATE_SEARCH)
export const updateSearchList = createAction<BuySellSearchParams>(actionTypes.BUY_SELL_UPDATE_SEARCH_LIST)
export const updateSearchId = createAction<{ search_id: string }>(actionTypes.BUY_SELL_UPDATE_SEARCH_ID)
export const updateSelectedAccommodation = createAction(
  actionTypes.BUY_SELL_UPDATE_SELECTED_ACCOMMODATION,
  (accommodation: SelectedSaleProperty) => ({ payload: { accommodation } }),
)

export const applyFilter = createAction<Partial<SaleFilter>>(actionTypes.BUY_SELL_APPLY_FILTER)
export const applyPropertyTypeFilter = createAction<Pick<SaleFilter, 'selectedPropertyTypes'>>(
  actionTypes.BUY_SELL_APPLY_PROPERTY_TYPE_FILTER,
)
export const applyUnitTypeFilter = createAction<Pick<SaleFilter, 'selectedUnitTypes'>>(
  actionTypes.BUY_SELL_APPLY_UNIT_TYPE_FILTER,
)
export const resetFilter = createAction(actionTypes.BUY_SELL_RESET_FILTER)
export const resetPrice = createAction(actionTypes.BUY_SELL_RESET_PRICE)

export const resetAccommodationList = createAction(actionTypes.BUY_SELL_RESET_ACCOMMODATION_LIST)
export const fetchAccommodationListStart = createAction(actionTypes.BUY_SELL_FETCH_ACCOMMODATION_LIST_START)
export const fetchAccommodationListSuccess = createAction<ResultPages<SaleRecord, SaleFilterCap>>(
  actionTypes.BUY_SELL_FETCH_ACCOMMODATION_LIST_SUCCESS,
)

export const updateOfferData = createAction(actionTypes.BUY_SELL_SET_OFFER_DATA, (offerData: BuyOffer | null) => ({
  payload: { offerData },
}))
export const setSelectedOfferId = createAction<{ selectedOfferId: string }>(actionTypes.BUY_SELL_SET_SELECTED_OFFER_ID)
export const setPaymentType = createAction<string>(actionTypes.BUY_SELL_SET_PAYMENT_TYPE)
