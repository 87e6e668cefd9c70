import { createAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/state/actionTypes'

import type { PropertyData, RoomsPrice } from './pageRecords'
import type {
  BuildingSummary,
  CheckinRange,
  Coupon,
  DisplayPrices,
  GuestReview,
  PricedRoom,
  PromotedProperty,
  PropertyModification,
  Qna,
  ListedProperty,
  SelectedAccommodation,
  SelectedAddOn,
} from './types'

/** Names the property that its page shows; what was loaded or chosen for another one goes. */
export const updateSelectedAccommodation = createAction(
  actionTypes.UPDATE_SELECTED_ACCOMMODATION,
  (accommodation: SelectedAccommodation) => ({ payload: { accommodation } }),
)

/** A home list that loads the same way names itself. */
export const loadingAccommodation = createAction<{ list: string } | undefined>(actionTypes.LOADING_ACCOMMODATION)
export const updateAccommodationData = createAction<{ accommodationData: PropertyData }>(
  actionTypes.UPDATE_ACCOMMODATION_DATA,
)
export const accommodationDataError = createAction<{ accommodationDataError: string }>(
  actionTypes.ACCOMMODATION_DATA_ERROR,
)
export const updateAllDisplayPrices = createAction<{ allDisplayPrices: DisplayPrices }>(
  actionTypes.UPDATE_ACCOMMODATION_ALL_DISPLAY_PRICES,
)

export const loadingReview = createAction(actionTypes.LOADING_ACCOMMODATION_REVIEW)
export const setReview = createAction<{ accommodationReview: GuestReview[] | null }>(
  actionTypes.SET_ACCOMMODATION_REVIEW,
)

export const loadingAvailability = createAction(actionTypes.LOADING_AVAILABILITY)
export const setAvailability = createAction<{ accommodationRoomAvailability: number[] | null }>(
  actionTypes.SET_ACCOMMODATION_ROOM_AVAILABILITY,
)
export const setAvailabilityError = createAction<{ accommodationRoomAvailabilityError: string }>(
  actionTypes.SET_ACCOMMODATION_ROOM_AVAILABILITY_ERROR,
)

export const loadingRooms = createAction(actionTypes.LOADING_ACCOMMODATION_ROOMS)
export const setRooms = createAction<{ accommodationRooms: RoomsPrice[] }>(actionTypes.SET_ACCOMMODATION_ROOMS)
export const setRoomsError = createAction<{ accommodationRoomsError: string }>(
  actionTypes.SET_ACCOMMODATION_ROOMS_ERROR,
)

/** The room to book. */
export const updateAccommodationRoomDetail = createAction(
  actionTypes.UPDATE_ACCOMMODATION_ROOM_DETAIL,
  (accommodationRoomDetail: PricedRoom | null) => ({ payload: { accommodationRoomDetail } }),
)
/** How it is paid; -1 is no choice. */
export const setSelectedInstallmentTypeIndex = createAction<{ selectedInstallmentTypeIndex: number }>(
  actionTypes.SET_SELECTED_INSTALLMENT_TYPE_INDEX,
)
export const setSelectedAddOns = createAction(actionTypes.SET_SELECTED_ADD_ONS, (selectedAddOns: SelectedAddOn[]) => ({
  payload: { selectedAddOns },
}))
export const resetSelectedAddOns = () => setSelectedAddOns([])

export const fetchCouponSuccess = createAction<{ publicCoupon: Coupon }>(actionTypes.FETCH_PUBLIC_COUPON_SUCCESS)
/** Also takes a coupon away. */
export const fetchCouponFailure = createAction(actionTypes.FETCH_PUBLIC_COUPON_FAILURE)
export const togglePublicCoupon = createAction(actionTypes.TOGGLE_PUBLIC_COUPON)

export const fetchQnasStart = createAction(actionTypes.FETCH_QNAS_START)
export const fetchQnasSuccess = createAction<{ qnas: Qna[] }>(actionTypes.FETCH_QNAS_SUCCESS)
export const fetchQnasFailure = createAction(actionTypes.FETCH_QNAS_FAILURE)

export const fetchCheckinRangeStart = createAction(actionTypes.FETCH_CHECK_IN_RANGE_START)
export const fetchCheckinRangeSuccess = createAction<{ checkinRange: CheckinRange }>(
  actionTypes.FETCH_CHECK_IN_RANGE_SUCCESS,
)
export const fetchCheckinRangeFailure = createAction<{ checkinRange: null }>(actionTypes.FETCH_CHECK_IN_RANGE_FAILURE)

export const fetchModificationStart = createAction(actionTypes.FETCH_PROPERTY_MODIFICATION_START)
export const fetchModificationSuccess = createAction<{ propertyModification: PropertyModification[] }>(
  actionTypes.FETCH_PROPERTY_MODIFICATION_SUCCESS,
)
export const fetchModificationFailure = createAction<{ propertyModification: null }>(
  actionTypes.FETCH_PROPERTY_MODIFICATION_FAILURE,
)

export const loadingNearbyAccommodations = createAction(actionTypes.LOADING_NEARBY_ACCOMMODATION)
export const setNearbyAccommodations = createAction<{ nearbyAccommodations: ListedProperty[] }>(
  actionTypes.SET_NEARBY_ACCOMMODATION,
)
export const loadingNearbyBuildings = createAction(actionTypes.LOADING_NEARBY_BUILDINGS)
export const setNearbyBuildings = createAction<{ nearbyBuildings: BuildingSummary[] }>(actionTypes.SET_NEARBY_BUILDINGS)

export const fetchRecentPropsStart = createAction(actionTypes.FETCH_RECENT_PROPS_START)
export const fetchRecentPropsDone = createAction<{ recentProps: ListedProperty[] }>(actionTypes.FETCH_RECENT_PROPS_DONE)
export const fetchRecentPropsError = createAction<{ recentPropsError: string }>(actionTypes.FETCH_RECENT_PROPS_ERROR)

export const setPromoAccommodations = createAction<{ promoAccommodations: PromotedProperty[] }>(
  actionTypes.SET_PROMO_ACCOMMODATION,
)
export const setHandpickedBuildings = createAction<{ handpickedBuildings: BuildingSummary[] }>(
  actionTypes.SET_HANDPICKED_BUILDINGS,
)
