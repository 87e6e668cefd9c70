import { createAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/state/actionTypes'

import type { PageState } from './state'
import type { Coupon, DisplayPrices, PricedRoom, SelectedAccommodation, SelectedAddOn } from './types'

/**
 * Names the property that its page shows; what was loaded or chosen for another one goes. A page that comes back brings
 * along what it has shown.
 */
export const updateSelectedAccommodation = createAction(
  actionTypes.UPDATE_SELECTED_ACCOMMODATION,
  (accommodation: SelectedAccommodation, page?: PageState) => ({ payload: { accommodation, page } }),
)

export const updateAllDisplayPrices = createAction<{ allDisplayPrices: DisplayPrices }>(
  actionTypes.UPDATE_ACCOMMODATION_ALL_DISPLAY_PRICES,
)

/** Chooses the room to book. */
export const updateAccommodationRoomDetail = createAction(
  actionTypes.UPDATE_ACCOMMODATION_ROOM_DETAIL,
  (accommodationRoomDetail: PricedRoom | null) => ({ payload: { accommodationRoomDetail } }),
)

/** Chooses how the room is paid; -1 takes the choice back. */
export const setSelectedInstallmentTypeIndex = createAction<{ selectedInstallmentTypeIndex: number }>(
  actionTypes.SET_SELECTED_INSTALLMENT_TYPE_INDEX,
)

export const setSelectedAddOns = createAction(actionTypes.SET_SELECTED_ADD_ONS, (selectedAddOns: SelectedAddOn[]) => ({
  payload: { selectedAddOns },
}))

export const resetSelectedAddOns = () => setSelectedAddOns([])

/** A coupon is looked for; the present one counts meanwhile. */
export const fetchCouponStart = createAction(actionTypes.FETCH_PUBLIC_COUPON_START)

export const fetchCouponSuccess = createAction<{ publicCoupon: Coupon }>(actionTypes.FETCH_PUBLIC_COUPON_SUCCESS)

/** There is no coupon, or no longer. */
export const fetchCouponFailure = createAction(actionTypes.FETCH_PUBLIC_COUPON_FAILURE)

export const togglePublicCoupon = createAction(actionTypes.TOGGLE_PUBLIC_COUPON)
