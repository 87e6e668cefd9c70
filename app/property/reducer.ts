import { createReducer, isAnyOf, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/state/actionTypes'
import { stamped } from '@/core/state/stamped'

import { homeLists, type HomeListErrors } from './homeLists'
import { initialState, nothingLoaded } from './state'
import * as updates from './updates'

const isOf =
  <Payload>(type: string) =>
  (action: UnknownAction): action is PayloadAction<Payload | undefined> =>
    action.type === type

export const accommodationReducer = createReducer(initialState, on => {
  on.addCase(updates.updateSelectedAccommodation, (state, { payload }) => ({
    ...state,
    ...nothingLoaded,
    selectedAccommodation: payload.accommodation,
  }))
    .addCase(updates.loadingAccommodation, (state, { payload }) => (payload ? state : { ...state, isLoading: true }))
    .addCase(updates.updateAccommodationData, (state, { payload }) => ({
      ...state,
      ...payload,
      accommodationDataError: null,
      isLoading: false,
      selectedInstallmentTypeIndex: -1,
    }))
    .addCase(updates.accommodationDataError, (state, { payload }) => ({ ...state, ...payload, isLoading: false }))

    .addCase(updates.loadingReview, state => ({ ...state, accommodationReview: null, isLoadingReview: true }))
    .addCase(updates.setReview, (state, { payload }) => ({ ...state, ...payload, isLoadingReview: false }))
    .addCase(updates.loadingAvailability, state => ({ ...state, isLoadingAvailability: true }))
    .addCase(updates.setAvailability, (state, { payload }) => ({
      ...state,
      ...payload,
      accommodationRoomAvailabilityError: null,
      isLoadingAvailability: false,
    }))
    .addCase(updates.setAvailabilityError, (state, { payload }) => ({
      ...state,
      ...payload,
      accommodationRoomAvailability: null,
      isLoadingAvailability: false,
    }))

    .addCase(updates.loadingRooms, state => ({
      ...state,
      accommodationRooms: [],
      accommodationRoomsError: null,
      isLoadingRooms: true,
    }))
    .addCase(updates.setRooms, (state, { payload }) => ({
      ...state,
      ...payload,
      accommodationRoomsError: null,
      isLoadingRooms: false,
    }))
    .addCase(updates.setRoomsError, (state, { payload }) => ({
      ...state,
      ...payload,
      accommodationRooms: [],
      isLoadingRooms: false,
    }))

    .addCase(updates.fetchCouponSuccess, (state, { payload }) => ({ ...state, ...payload, isPublicCouponUsed: true }))
    .addCase(updates.fetchCouponFailure, state => ({ ...state, publicCoupon: null, isPublicCouponUsed: false }))
    .addCase(updates.togglePublicCoupon, state => ({ ...state, isPublicCouponUsed: !state.isPublicCouponUsed }))

    .addCase(updates.fetchQnasStart, state => ({ ...state, qnas: [], isLoadingQnas: true }))
    .addCase(updates.fetchCheckinRangeStart, state => ({ ...state, checkinRange: null, isLoadingCheckinRange: true }))
    .addCase(updates.fetchModificationStart, state => ({
      ...state,
      propertyModification: null,
      isLoadingPropertyModification: true,
    }))

    .addCase(updates.loadingNearbyAccommodations, state => ({
      ...state,
      nearbyAccommodations: [],
      isLoadingNearbyAccommodation: true,
    }))
    .addCase(updates.setNearbyAccommodations, (state, { payload }) => ({
      ...state,
      ...payload,
      isLoadingNearbyAccommodation: false,
    }))
    .addCase(updates.loadingNearbyBuildings, state => ({
      ...state,
      nearbyBuildings: [],
      isLoadingNearbyBuildings: true,
    }))
    .addCase(updates.setNearbyBuildings, (state, { payload }) => ({
      ...state,
      ...payload,
      isLoadingNearbyBuildings: false,
    }))

    .addCase(updates.fetchRecentPropsStart, state => ({ ...state, isLoadingRecent: true }))
    .addCase(updates.fetchRecentPropsDone, (state, { payload }) => ({
      ...state,
      recentProps: stamped([...payload.recentProps]),
      recentPropsError: null,
      isLoadingRecent: false,
    }))
    .addCase(updates.fetchRecentPropsError, (state, { payload }) => ({ ...state, ...payload, isLoadingRecent: false }))
    .addCase(actionTypes.REQUEST_LOGOUT_DONE, state => ({
      ...state,
      recentProps: stamped([]),
      publicCoupon: null,
      isPublicCouponUsed: false,
      selectedAddOns: [],
    }))

    .addCase(actionTypes.LOADING_HANDPICKED_BUILDING, state => ({ ...state, handpickedBuildings: [] }))

    .addMatcher(
      isAnyOf(
        updates.setHandpickedBuildings,
        updates.setPromoAccommodations,
        updates.updateAllDisplayPrices,
        updates.updateAccommodationRoomDetail,
        updates.setSelectedInstallmentTypeIndex,
        updates.setSelectedAddOns,
      ),
      (state, { payload }) => ({ ...state, ...payload }),
    )
    .addMatcher(isAnyOf(updates.fetchQnasSuccess, updates.fetchQnasFailure), (state, { payload }) => ({
      ...state,
      ...payload,
      isLoadingQnas: false,
    }))
    .addMatcher(isAnyOf(updates.fetchCheckinRangeSuccess, updates.fetchCheckinRangeFailure), (state, { payload }) => ({
      ...state,
      ...payload,
      isLoadingCheckinRange: false,
    }))
    .addMatcher(isAnyOf(updates.fetchModificationSuccess, updates.fetchModificationFailure), (state, { payload }) => ({
      ...state,
      ...payload,
      isLoadingPropertyModification: false,
    }))

  for (const [list, { start, done, failed, loading, error }] of Object.entries(homeLists)) {
    on.addMatcher(isOf<{ list: string }>(start), (state, { payload }) =>
      payload?.list === list ? { ...state, [loading]: true } : state,
    )
      .addMatcher(isOf(done), state => ({ ...state, [loading]: false, [error]: null }))
      .addMatcher(isOf<Partial<HomeListErrors>>(failed), (state, { payload }) => ({
        ...state,
        ...payload,
        [loading]: false,
      }))
  }
})
