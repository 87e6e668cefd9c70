import { createAction } from '@reduxjs/toolkit'

import { accommodationActionTypes } from './actionTypes'
import type { Coupon, DisplayPrices, PricedRoom, SelectedAddOn } from './types'

export const updateAllDisplayPrices = createAction<{ allDisplayPrices: DisplayPrices }>(
  accommodationActionTypes.UPDATE_ACCOMMODATION_ALL_DISPLAY_PRICES,
)

/** Sets the room to book. Null clears it. */
export const updateAccommodationRoomDetail = createAction(
  accommodationActionTypes.UPDATE_ACCOMMODATION_ROOM_DETAIL,
  (accommodationRoomDetail: PricedRoom | null) => ({ payload: { accommodationRoomDetail } }),
)

/** Sets the index of the payment plan; -1 means that none is chosen. */
export const setSelectedInstallmentTypeIndex = createAction<{ selectedInstallmentTypeIndex: number }>(
  accommodationActionTypes.SET_SELECTED_INSTALLMENT_TYPE_INDEX,
)

export const setSelectedAddOns = createAction(
  accommodationActionTypes.SET_SELECTED_ADD_ONS,
  (selectedAddOns: SelectedAddOn[]) => ({
    payload: { selectedAddOns },
  }),
)

export const resetSelectedAddOns = () => setSelectedAddOns([])

/** Marks that a coupon is being loaded. The current coupon stays valid until it is replaced. */
export const fetchCouponStart = createAction(accommodationActionTypes.FETCH_PUBLIC_COUPON_START)

export const fetchCouponSuccess = createAction<{ publicCoupon: Coupon }>(
  accommodationActionTypes.FETCH_PUBLIC_COUPON_SUCCESS,
)

/** Removes the coupon, because the request found none or because it is no longer valid. */
export const fetchCouponFailure = createAction(accommodationActionTypes.FETCH_PUBLIC_COUPON_FAILURE)

export const togglePublicCoupon = createAction(accommodationActionTypes.TOGGLE_PUBLIC_COUPON)
