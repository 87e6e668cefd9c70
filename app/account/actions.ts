import { createAction } from '@reduxjs/toolkit'

import { callCredentialStore } from '@/chat/shared/callStores'
import { registerPushToken } from '@/core/state/actions'
import { actionTypes } from '@/core/state/actionTypes'
import { segmentOf } from '@/core/address'
import { STORAGE_KEY } from '@/core/constants'
import { kweApi, type Exchange } from '@/core/httpClient'
import { i18n } from '@/core/texts/i18n'
import type { AppThunk } from '@/core/state/redux'
import { resultOf, type Envelope } from '@/core/result'
import { renewSessionId } from '@/core/sessionId'
import { secureStorage, storage } from '@/core/storage'

import { clearRating } from './ratingActions'
import type { RegisterCoupon, UserData } from './types'

export { doUpdateWishlist, requestWishlist } from './wishlistActions'

export const updateSesId = createAction<{ sesId: string }>(actionTypes.UPDATE_SES_ID)
export const needRelogin = createAction(actionTypes.REQUEST_RELOGIN)
export const changeShowUpdatePhoneNotif = createAction<{ showUpdatePhoneNotif: boolean }>(
  actionTypes.CHANGE_SHOW_UPDATE_PHONE_NOTIF,
)
export const requestLoginStart = createAction(actionTypes.REQUEST_LOGIN_START)
export const requestLoginSuccess = createAction<{ userData: UserData; registerCoupon?: RegisterCoupon }>(
  actionTypes.REQUEST_LOGIN_SUCCESS,
)
export const requestLoginFailure = createAction<{ errorMessage: string }>(actionTypes.REQUEST_LOGIN_FAILURE)
export const requestFetchUserSuccess = createAction<{ userData: UserData }>(actionTypes.REQUEST_FETCH_USER_SUCCESS)
export const requestLogoutStart = createAction(actionTypes.REQUEST_LOGOUT_START)
export const requestLogoutDone = createAction(actionTypes.REQUEST_LOGOUT_DONE)

/** Signs in whoever was signed in when the app was closed. */
export const loadUserData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().userReducer.isLoggedIn) return
  const userData = await secureStorage.getMap<UserData>(STORAGE_KEY.USER_DATA).catch(() => null)
  if (userData?._id) dispatch(requestFetchUserSuccess({ userData }))
}

/** Brings the user's record up to date. What fails leaves the user signed in. */
export const fetchUserData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userData } = getState().userReducer
  const id = segmentOf(userData?._id)
  if (!userData || !id) return
  dispatch(requestLoginStart())
  const reply = await kweApi.get<Envelope<Partial<UserData>>>(`users/${id}`, { key: userData.key })
  const current = getState().userReducer.userData
  // Whoever has signed out meanwhile stays signed out.
  if (current?.key !== userData.key) return

  const result = resultOf(reply)
  const isOther = result.status === 'success' && ![undefined, userData._id].includes(result.data._id)
  if (result.status === 'failed' || isOther) {
    const isSilent = reply.data === undefined
    const errorMessage = isSilent ? i18n.t('alert.errorOccurred.checkConnection') : i18n.t('alert.failed.getUserData')
    dispatch(requestLoginFailure({ errorMessage }))
    return
  }
  const renewed = { ...current, ...result.data }
  dispatch(requestLoginSuccess({ userData: renewed }))
  await secureStorage.setMap(STORAGE_KEY.USER_DATA, { ...renewed, needUpdatePass: undefined }).catch(() => undefined)
  void dispatch(registerPushToken()).catch(() => undefined)
}

let signingOut: Promise<void> | undefined

/** Signs the user out on this device, whatever the backend says. Several refused calls may ask for it at once. */
export const requestLogout = (): AppThunk<Promise<void>> => dispatch =>
  (signingOut ??= dispatch(signOut()).finally(() => (signingOut = undefined)))

const signOut = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userReducer, persistedReducer } = getState()
  const { fcm, apns } = persistedReducer
  dispatch(requestLogoutStart())
  await kweApi.post('keys/logout', { key: userReducer.userData?.key, tokens: [fcm || null, apns || null] })
  dispatch(updateSesId({ sesId: await renewSessionId() }))
  void dispatch(clearRating())
  // In this order, so that a late reply about the user finds nobody whom it could store again.
  dispatch(requestLogoutDone())
  await secureStorage.removeItem(STORAGE_KEY.USER_DATA).catch(() => undefined)
  await storage.removeItem(STORAGE_KEY.CHAT_BADGE).catch(() => undefined)
}

interface LoginInfo {
  user_id: string
  nickname: string
  access_token: string
}

/** Fetches and keeps what the user signs in to voice calls with. */
export const requestSendbirdLoginInfo =
  (): AppThunk<Promise<{ userId: string; nickname: string; token: string } | null>> => async (_, getState) => {
    const { userData } = getState().userReducer
    if (!userData) return null
    const result = resultOf(await kweApi.get<Envelope<LoginInfo>>('kwechat/getLoginInfo', { key: userData.key }))
    if (result.status === 'failed' || getState().userReducer.userData?.key !== userData.key) return null
    const { user_id: userId, nickname, access_token: token } = result.data
    await callCredentialStore.authenticate({ userId, accessToken: token }).catch(() => undefined)
    return { userId, nickname, token }
  }

/** Takes the chat login off this device. */
export const revokeSendbird = (): AppThunk<Promise<void>> => async () => {
  const { SENDBIRD_USER_DATA, SENDBIRD_USER_DATA_EXPIRED, USER_CHAT_DATA, USER_CHAT_DATA_EXPIRED } = STORAGE_KEY
  for (const key of [SENDBIRD_USER_DATA, SENDBIRD_USER_DATA_EXPIRED, USER_CHAT_DATA, USER_CHAT_DATA_EXPIRED]) {
    await storage.removeItem(key).catch(() => undefined)
  }
}

/** Notices in the backend's replies that the user's key has expired. */
export const watchSession =
  ({ path, key, reply }: Exchange): AppThunk =>
  (dispatch, getState) => {
    // A reply about an older key, or about signing out, says nothing about the present session.
    if (!key || key !== getState().userReducer.userData?.key || /^\/?(keys\/logout|users\/self\/)/.test(path)) return
    const { reason } = (reply.data ?? {}) as { reason?: unknown }
    const isUnauthorized = typeof reason === 'string' && reason.toLowerCase().includes('unauthorized')
    if (reply.headers?.get('keyexpired') === '1' || isUnauthorized) dispatch(needRelogin())
  }
