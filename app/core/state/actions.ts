import { createAction } from '@reduxjs/toolkit'

import { engagement } from '@/platform/engagement'
import { getPushToken } from '@/platform/pushToken'

import { clock } from '../clock'
import { OS, STORAGE_KEY } from '../constants'
import { envConfig } from '../environment'
import { kweApi } from '../httpClient'
import { LatestRun } from '../latestRun'
import { listIfAny, listOf, resultOf, withData, type Envelope, type Result } from '../result'
import { storage } from '../storage'
import { addIndonesian, i18n } from '../texts/i18n'
import type { ChatIssue, ChatMenu, CountryRecord, Named, UtmDetails } from '../types'
import { appActionTypes } from './appActionTypes'
import type { AppState } from './appReducer'
import type { AppThunk } from './redux'
import { getIsDataExpired } from './selectors'

/** An action that sets one field: `setNetwork('OFFLINE')` carries `{ network: 'OFFLINE' }`. */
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
export const receivePushNotificationData = setterOf(
  appActionTypes.RECEIVE_PUSH_NOTIFICATION_DATA,
  'pushNotificationData',
)
export const removePushNotificationData = createAction(appActionTypes.REMOVE_PUSH_NOTIFICATION_DATA)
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

/** Ends the intro, even when that cannot be stored. */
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

/** Whether this mark is stored; false when the storage cannot be read. */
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

/** Calls the main backend with the key of the app, for data that needs no user. */
const getOpenly = (path: string, params = {}) =>
  kweApi.get<Envelope<unknown>>(path, { key: envConfig.API_KEY, ...params })

/** Gives the time in Unix milliseconds and sets the clock by it; without an answer the clock runs on as it was. */
export const fetchServerTime = (): AppThunk<Promise<number>> => async () => {
  const result = resultOf(await getOpenly('getServerTime'))
  if (result.status === 'success') clock.setTo(Number(result.data))
  return clock.now()
}

/** Whether an entry has a name, by which lists are searched. */
const isNamed = ({ _id, name }: Partial<Named>) => Boolean(_id && name)

interface CityChoice {
  id: string
  text: string
}

/** The cities of a country; "Other" for one of which the backend has none. */
export const requestCities =
  ({ countryId }: { countryId: string }): AppThunk<Promise<Result<CityChoice[]>>> =>
  async () =>
    withData(listIfAny<Named>(await getOpenly('cities/getCitiesByCountry', { countryId }), isNamed), cities =>
      cities.length > 0
        ? cities.map(({ _id, name }) => ({ id: _id, text: name }))
        : [{ id: '', text: i18n.t('common.Other') }],
    )

const REVIEW_PAUSE = 7 * 24 * 3_600_000

/** Whether the store's rating question may be asked again. False when the last time is unknown. */
export const canReviewStore = (): AppThunk<Promise<boolean>> => () =>
  storage.getInt(STORAGE_KEY.LAST_REVIEW).then(
    last => !last || last + REVIEW_PAUSE <= clock.now(),
    () => false,
  )

export const setReviewStore = (): AppThunk<Promise<{ success: boolean }>> => () =>
  storage.setInt(STORAGE_KEY.LAST_REVIEW, clock.now()).then(
    () => ({ success: true }),
    () => ({ success: false }),
  )

const languageChange = new LatestRun()

/**
 * Takes a language or a locale ("id", "in_ID", "en_US") and keeps it for the next start. All but Indonesian is English.
 * False when its texts could not be loaded.
 */
export async function updateLang(text: string): Promise<boolean> {
  const signal = languageChange.start()
  const locale = /^(id|in)(_|$)/i.test(text) ? 'id' : 'en'
  // If it cannot be stored, the change only lasts for this run.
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

/** The picture of the intro. Its reply is read whatever the status says. */
export const requestIntroBanner =
  (signal?: AbortSignal): AppThunk<Promise<IntroBanner | null>> =>
  async () => {
    const params = { key: envConfig.API_KEY }
    const { data: envelope } = await kweApi.get<Partial<Envelope<IntroBanner>>>('splashScreens/listForFront', params, {
      signal,
    })
    return envelope?.data ?? null
  }

export const requestChatMenu =
  (): AppThunk<Promise<ReturnType<typeof receiveChatMenu> | undefined>> => async dispatch => {
    const isUsable = ({ name, items }: Partial<ChatMenu>) => Boolean(name && Array.isArray(items))
    const result = listOf<ChatMenu>(await getOpenly('kwechatResponse/listFAQ'), isUsable)
    return result.status === 'success' ? dispatch(receiveChatMenu(result.data)) : undefined
  }

export const requestChatIssue =
  (): AppThunk<Promise<ReturnType<typeof receiveChatIssue> | undefined>> => async dispatch => {
    const result = listOf<ChatIssue>(await getOpenly('kwechatResponse/listIssue'))
    return result.status === 'success' ? dispatch(receiveChatIssue(result.data)) : undefined
  }

/** The country list, from the storage while it is current. */
export const requestCountries = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const stored = await readCountries().catch(() => null)
  if (stored && !getIsDataExpired(getState().appReducer)) {
    dispatch(receiveCountries(stored))
    return
  }
  const result = listOf<CountryRecord>(await getOpenly('countries'), isNamed)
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

const inboxCount = new LatestRun()

/** Counts the new messages of the inbox. After a failure the badge is hidden. */
export const requestUnClickedNotificationCount = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { sesId } = getState().userReducer
  const signal = inboxCount.start()
  const count = await engagement.countUnopened()
  // The inbox belongs to another user after a new sign-in.
  if (signal.aborted || getState().userReducer.sesId !== sesId) return
  dispatch(updateUnClickedNotificationCount(count ?? 0))
  dispatch(setPushBadge(count ?? null))
}

export const requestBuildingList =
  (): AppThunk<Promise<{ status: 'success' | 'failed'; buildings: Named[] }>> => async () => {
    const result = listOf<Named>(await getOpenly('buildings'), isNamed)
    return { status: result.status, buildings: result.status === 'success' ? result.data : [] }
  }

/** Registers this device's push token for the signed-in user. */
const addPushToken =
  (type: 'FCM' | 'APNS', token: string): AppThunk<Promise<{ status: 'success' | 'failed' } | undefined>> =>
  async (dispatch, getState) => {
    const { isLoggedIn, userData } = getState().userReducer
    if (!isLoggedIn) return undefined
    const key = userData?.key ?? envConfig.API_KEY
    const { status } = resultOf(await kweApi.post<Envelope<unknown>>('pushToken', { key, type, token, platform: OS }))
    if (status === 'success' && getState().userReducer.userData?.key === key) {
      dispatch(type === 'APNS' ? setApns({ token }) : setFcm({ token }))
    }
    return { status }
  }

/** Registers the push token of this device, unless the backend already has it. */
export const registerPushToken = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const token = await getPushToken()
  const { fcm, apns } = getState().persistedReducer
  if (OS === 'ios' && token.toLowerCase() !== apns) await dispatch(addPushToken('APNS', token.toLowerCase()))
  if (OS === 'android' && token !== fcm) await dispatch(addPushToken('FCM', token))
}
