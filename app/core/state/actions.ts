import { createAction } from '@reduxjs/toolkit'

import { STORAGE_KEY } from '../constants'
import { ask, askForBody } from '../http/ask'
import { LatestRun } from '../http/latestRun'
import { isNamed, readList, requireData, type Envelope } from '../http/result'
import { storage } from '../storage'
import { addIndonesian, i18n } from '../texts/i18n'
import { clock } from '../time/clock'
import type { CountryRecord, UtmDetails } from '../types'
import { appActionTypes } from './appActionTypes'
import type { AppState } from './appReducer'
import type { AppThunk } from './redux'
import { getIsDataExpired } from './selectors'

/** Creates an action that sets one field of the app slice: `setNetwork('OFFLINE')` carries `{ network: 'OFFLINE' }`. */
const setterOf = <Name extends string, Field extends keyof AppState>(type: Name, field: Field) =>
  createAction(type, (value: AppState[Field]) => ({ payload: { [field]: value } as Pick<AppState, Field> }))

export const updateFirebaseLastUpdated = setterOf(appActionTypes.UPDATE_FIREBASE_LAST_UPDATED, 'firebaseLastUpdated')
export const updateLastUpdated = setterOf(appActionTypes.UPDATE_LAST_UPDATED, 'lastUpdated')
export const updateAppState = setterOf(appActionTypes.UPDATE_APP_STATE, 'appState')
export const setNetwork = setterOf(appActionTypes.SET_NETWORK, 'network')
export const setRequestError = setterOf(appActionTypes.SET_REQUEST_ERROR, 'requestError')
export const updateAppTrackingTransparancy = setterOf(
  appActionTypes.UPDATE_APP_TRACKING_TRANSPARANCY,
  'appTrackingTransparancy',
)
export const updateAppIntro = setterOf(appActionTypes.UPDATE_APP_INTRO, 'showAppIntro')
export const updateAppTour = setterOf(appActionTypes.UPDATE_APP_TOUR, 'showAppTour')
export const updateDeviceInfo = setterOf(appActionTypes.UPDATE_DEVICE_INFO, 'deviceInfo')
export const updateCodePushLabelVersion = setterOf(
  appActionTypes.UPDATE_CODE_PUSH_LABEL_VERSION,
  'codePushLabelVersion',
)
export const receiveCountries = setterOf(appActionTypes.RECEIVE_COUNTRIES, 'countries')
export const receiveCurrencies = setterOf(appActionTypes.RECEIVE_CURRENCIES, 'currencies')
export const updateSelectedCurrency = setterOf(appActionTypes.UPDATE_SELECTED_CURRENCY, 'selectedCurrency')
export const receiveChatMenu = setterOf(appActionTypes.RECEIVE_CHAT_MENU, 'chatMenu')
export const receiveChatIssue = setterOf(appActionTypes.RECEIVE_CHAT_ISSUE, 'chatIssue')
export const addNavigaction = setterOf(appActionTypes.ADD_NAVIGACTION, 'navigaction')
export const updateUnClickedNotificationCount = setterOf(
  appActionTypes.UPDATE_UNCLICKED_NOTIFICATION_COUNT,
  'unClickedNotificationCount',
)
export const setInAppUpdateState = setterOf(appActionTypes.SET_IN_APP_UPDATE_STATE, 'inAppUpdateState')
export const updateSearchType = setterOf(appActionTypes.UPDATE_SEARCH_TYPE, 'searchType')
export const showPopUpEndContract = setterOf(appActionTypes.SHOW_POPUP_END_CONTRACT, 'showPopUpEndContract')
export const hidePromotionDot = createAction(appActionTypes.HIDE_PROMOTION_DOT, () => ({
  payload: { showPromotionDot: false },
}))
export const setUTMDetails = createAction<UtmDetails | undefined>(appActionTypes.SET_UTM_DETAILS)
export const resetUTMDetails = createAction(appActionTypes.RESET_UTM_DETAILS)

const toCount = (count: number | null) => ({ payload: { count } })
export const setPushBadge = createAction(appActionTypes.SET_PUSH_BADGE, toCount)
export const setChatBadge = createAction(appActionTypes.SET_CHAT_BADGE, toCount)
export const setFcm = createAction<{ token: string }>(appActionTypes.SET_FCM)
export const setApns = createAction<{ token: string }>(appActionTypes.SET_APNS)

const DONE = 'done'

/** Hides the intro. If this cannot be stored, the intro is shown again at the next start. */
export const finishAppIntro = (): AppThunk<Promise<void>> => async dispatch => {
  await storage.setString(STORAGE_KEY.APP_INTRO, DONE).catch(() => undefined)
  dispatch(updateAppIntro(false))
}

export const finishAppTour = (): AppThunk<Promise<void>> => async dispatch => {
  await storage.setString(STORAGE_KEY.APP_TOUR, DONE).catch(() => undefined)
  dispatch(updateAppTour(false))
}

export const loadAppIntro = (): AppThunk<Promise<void>> => async dispatch => {
  if (await isDone(STORAGE_KEY.APP_INTRO)) dispatch(updateAppIntro(false))
}

export const loadAppTour = (): AppThunk<Promise<void>> => async dispatch => {
  if (await isDone(STORAGE_KEY.APP_TOUR)) dispatch(updateAppTour(false))
}

/** Whether a value is stored under the key. False when the storage cannot be read. */
const isDone = (key: string) =>
  storage.getString(key).then(
    mark => mark !== null,
    () => false,
  )

export const selectCurrency =
  (id: string): AppThunk<Promise<void>> =>
  async dispatch => {
    await storage.setString(STORAGE_KEY.SELECTED_CURRENCY, id).catch(() => undefined)
    dispatch(updateSelectedCurrency(id))
  }

/**
 * Sets the app's clock to the server's time, and returns the time of the clock. Without a response, the clock stays
 * unchanged.
 */
export const fetchServerTime = (): AppThunk<Promise<number>> => async dispatch => {
  const result = await dispatch(ask<number | string>('app', 'getServerTime'))
  if (result.status === 'success') clock.setTo(Number(result.data))
  return clock.now()
}

const languageChange = new LatestRun()

/**
 * Changes the language to Indonesian for a locale such as "id" or "in_ID", and to English for all others. The choice is
 * stored for the next start. Returns false when the texts cannot be loaded.
 */
export async function updateLang(text: string): Promise<boolean> {
  const signal = languageChange.start()
  const locale = /^(id|in)(_|$)/i.test(text) ? 'id' : 'en'
  // If the language cannot be stored, it only changes until the next start.
  await storage.setString(STORAGE_KEY.DEFAULT_LANGUAGE, locale).catch(() => undefined)
  if (locale === 'id') {
    const texts = await addIndonesian().catch(() => undefined)
    if (!texts) return false
  }
  if (!signal.aborted) i18n.locale = locale
  return true
}

export interface IntroBanner {
  link?: string
  image?: { c_largeUrl?: string }
}

/** Requests the picture of the intro. Even a response that reports a failure can contain the picture. */
export const requestIntroBanner =
  (signal?: AbortSignal): AppThunk<Promise<IntroBanner | null>> =>
  async dispatch => {
    const path = 'splashScreens/listForFront'
    const result = await dispatch(askForBody<Partial<Envelope<IntroBanner>>>('app', path, {}, { signal }))
    const body = result.status === 'success' ? result.data : result.refusal
    return body?.data ?? null
  }

/** Loads the list of countries. A stored copy is used while it is up to date. */
export const requestCountries = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const stored = await readCountries().catch(() => null)
  if (stored && !getIsDataExpired(getState().appReducer)) {
    dispatch(receiveCountries(stored))
    return
  }
  const response = await dispatch(ask<CountryRecord[]>('app', 'countries'))
  const result = readList(requireData(response), isNamed)
  if (result.status === 'failed') return
  await keepCountries(result.data).catch(() => undefined)
  dispatch(receiveCountries(result.data))
}

const COUNTRIES_KEPT = 'countryUpdated'

async function readCountries(): Promise<CountryRecord[] | null> {
  const countries = await storage.getMap<CountryRecord[]>(STORAGE_KEY.COUNTRIES)
  return (await storage.getBool(COUNTRIES_KEPT)) === null || !Array.isArray(countries) ? null : countries
}

async function keepCountries(countries: CountryRecord[]) {
  await storage.setMap(STORAGE_KEY.COUNTRIES, countries)
  await storage.setBool(COUNTRIES_KEPT, true)
}
