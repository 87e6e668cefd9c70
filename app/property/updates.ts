import { createAction } from '@reduxjs/toolkit'

import { accommodationActionTypes } from './actionTypes'
import type { Coupon, DisplayPrices, PricedRoom, SelectedAddOn } from './types'

export const updateAllDisplayPrices = createAction<{ allDisplayPrices: DisplayPrices }>(
  accommodationActionTypes.UPDATE_ACCOMMODATION_ALL_DISPLAY_PRICES,
)

/** Chooses the room to book. */
export const updateAccommodationRoomDetail = createAction(
  accommodationActionTypes.UPDATE_ACCOMMODATION_ROOM_DETAIL,
  (accommodationRoomDetail: PricedRoom | null) => ({ payload: { accommodationRoomDetail } }),
)

/** Chooses how the room is paid; -1 takes the choice back. */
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

/** A coupon is being requested. The present one stays valid meanwhile. */
export const fetchCouponStart = createAction(accommodationActionTypes.FETCH_PUBLIC_COUPON_START)

export const fetchCouponSuccess = createAction<{ publicCoupon: Coupon }>(
  accommodationActionTypes.FETCH_PUBLIC_COUPON_SUCCESS,
)

/** There is no coupon, or no longer. */
export const fetchCouponFailure = createAction(accommodationActionTypes.FETCH_PUBLIC_COUPON_FAILURE)

export const togglePublicCoupon = createAction(accommodationActionTypes.TOGGLE_PUBLIC_COUPON)
