import { createReducer, isAnyOf } from '@reduxjs/toolkit'

import { APP_STATE, IN_APP_UPDATE_STATUS, NETWORK, type ValueOf } from '../constants'
import { INDONESIA, RUPIAH } from '../reference'
import type {
  ChatIssue,
  ChatMenu,
  CountryRecord,
  CurrencyRecord,
  DeviceInfo,
  InAppUpdateStatus,
  Network,
  SearchType,
} from '../types'
import * as appActions from './actions'
import { appActionTypes } from './appActionTypes'

/** The part of the app's state that is lost when the app closes. */
export interface AppState {
  /** When reference data such as the list of countries last changed in the backend, as Unix time in seconds. */
  firebaseLastUpdated: number | null
  /**
   * When the reference data stored on the device last changed, as Unix time in seconds. Null until the app has checked
   * it.
   */
  lastUpdated: number | null
  appState: ValueOf<typeof APP_STATE>
  network: Network
  requestError: string | null
  appTrackingTransparancy: boolean | null
  showAppIntro: boolean
  showAppTour: boolean
  nextTourRequest: string
  deviceInfo: DeviceInfo | null
  codePushLabelVersion: string
  countries: CountryRecord[]
  currencies: CurrencyRecord[]
  selectedCurrency: string
  chatMenu: ChatMenu[]
  chatIssue: ChatIssue[]
  navigaction: unknown
  unClickedNotificationCount: number
  inAppUpdateState: InAppUpdateStatus
  searchType: SearchType
  utmCampaign: string
  utmMedium: string
  utmSource: string
  showPopUpEndContract: boolean
  showPromotionDot: boolean
}

const initialState: AppState = {
  firebaseLastUpdated: null,
  lastUpdated: null,
  appState: APP_STATE.STARTED,
  network: NETWORK.ONLINE,
  requestError: null,
  appTrackingTransparancy: null,
  showAppIntro: true,
  showAppTour: true,
  nextTourRequest: '',
  deviceInfo: null,
  codePushLabelVersion: 'v1',
  countries: [INDONESIA],
  currencies: [RUPIAH],
  selectedCurrency: RUPIAH._id,
  chatMenu: [],
  chatIssue: [],
  navigaction: null,
  unClickedNotificationCount: 0,
  inAppUpdateState: IN_APP_UPDATE_STATUS.NA,
  searchType: 'rent',
  utmCampaign: '',
  utmMedium: '',
  utmSource: '',
  showPopUpEndContract: false,
  showPromotionDot: true,
}

const setsItsPayload = isAnyOf(
  appActions.updateFirebaseLastUpdated,
  appActions.updateLastUpdated,
  appActions.updateAppState,
  appActions.setNetwork,
  appActions.setRequestError,
  appActions.updateAppTrackingTransparancy,
  appActions.updateAppIntro,
  appActions.updateAppTour,
  appActions.updateDeviceInfo,
  appActions.updateCodePushLabelVersion,
  appActions.receiveCountries,
  appActions.receiveCurrencies,
  appActions.updateSelectedCurrency,
  appActions.receiveChatMenu,
  appActions.receiveChatIssue,
  appActions.addNavigaction,
  appActions.updateUnClickedNotificationCount,
  appActions.setInAppUpdateState,
  appActions.updateSearchType,
  appActions.showPopUpEndContract,
  appActions.hidePromotionDot,
)

export const appReducer = createReducer(initialState, on =>
  on
    .addCase(appActions.setUTMDetails, (state, { payload = {} }) => {
      const { utmSource = '', utmMedium = '', utmCampaign = '' } = payload
      return utmSource || utmMedium || utmCampaign ? { ...state, utmSource, utmMedium, utmCampaign } : state
    })
    .addCase(appActions.resetUTMDetails, state => ({ ...state, utmSource: '', utmMedium: '', utmCampaign: '' }))
    .addCase(appActionTypes.REQUEST_LOGOUT_DONE, state => ({ ...state, unClickedNotificationCount: 0 }))
    .addMatcher(setsItsPayload, (state, { payload }) => ({ ...state, ...payload })),
)
