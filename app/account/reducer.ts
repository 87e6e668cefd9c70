import { createReducer, isAnyOf } from '@reduxjs/toolkit'

import * as userActions from './actions'
import type { RegisterCoupon, UserData, WishlistEntry } from './types'
import { requestWishlistFailure, requestWishlistStart, requestWishlistSuccess } from './wishlistActions'

export interface UserState {
  userData: UserData | null
  sesId: string
  isLoggedIn: boolean
  /** Any sign-in, sign-out or reload of the record is under way. */
  isLoading: boolean
  errorMessage: string
  /** The backend no longer takes the user's key. */
  needRelogin: boolean
  showUpdatePhoneNotif: boolean
  wishlist: WishlistEntry[]
  isLoadingWishlist: boolean
  /** Why the last load of the wishlist failed. */
  errorMessageWishlist: string
  registerCoupon: RegisterCoupon | null
}

const initialState: UserState = {
  userData: null,
  sesId: '',
  isLoggedIn: false,
  isLoading: false,
  errorMessage: '',
  needRelogin: false,
  showUpdatePhoneNotif: false,
  wishlist: [],
  isLoadingWishlist: false,
  errorMessageWishlist: '',
  registerCoupon: null,
}

export const userReducer = createReducer(initialState, on =>
  on
    .addCase(userActions.updateSesId, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(userActions.changeShowUpdatePhoneNotif, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(userActions.needRelogin, state => ({ ...state, needRelogin: true }))
    .addCase(userActions.requestLoginStart, state => ({ ...state, isLoading: true }))
    .addCase(userActions.requestLoginFailure, (state, { payload }) => ({
      ...state,
      ...payload,
      isLoading: false,
      showUpdatePhoneNotif: false,
    }))
    .addCase(userActions.requestLogoutStart, state => ({ ...state, isLoading: true, needRelogin: false }))
    .addCase(userActions.requestLogoutDone, ({ sesId }) => ({ ...initialState, sesId }))
    .addCase(requestWishlistStart, state => ({ ...state, isLoadingWishlist: true, errorMessageWishlist: '' }))
    .addCase(requestWishlistSuccess, (state, { payload }) => ({
      ...state,
      ...payload,
      isLoadingWishlist: false,
      errorMessageWishlist: '',
    }))
    .addCase(requestWishlistFailure, (state, { payload }) => ({
      ...state,
      ...payload,
      wishlist: [],
      isLoadingWishlist: false,
    }))
    .addMatcher(
      isAnyOf(userActions.requestLoginSuccess, userActions.requestFetchUserSuccess),
      (state, { payload }) => ({
        ...state,
        registerCoupon: null,
        ...payload,
        isLoggedIn: true,
        isLoading: false,
        needRelogin: false,
        errorMessage: '',
        showUpdatePhoneNotif: Boolean(payload.userData.canUpdatePhone && !payload.userData.phone),
      }),
    ),
)
