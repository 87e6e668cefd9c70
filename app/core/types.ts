import type { IN_APP_UPDATE_STATUS, NETWORK, ValueOf } from './constants'

export type Network = ValueOf<typeof NETWORK>
export type InAppUpdateStatus = ValueOf<typeof IN_APP_UPDATE_STATUS>
export type SearchType = 'rent' | 'buy'

/** A country as sent by the main backend. Users can only choose countries with a dial code. */
export interface CountryRecord {
  _id: string
  code: string
  name: string
  urlName: string
  dialCode?: string
}

export interface Country {
  id: string
  code: string
  name: string
  urlName: string
  dialCode: string
}

export interface CurrencyRecord {
  _id: string
  name: string
  symbol: string
  /** The value of one unit of the currency in rupiah. */
  exchangeRate: number
}

export interface Currency {
  id: string
  name: string
  symbol: string
  rate: number
}

export interface DeviceInfo {
  deviceId?: string
  version: string
  buildNumber: number
  /** Such as "rumoraandroid/1.0.0". */
  userAgent: string
  ipAddress?: string
}

/** A category of questions for customer service. The `_id` of a question is the id of its chat template. */
export interface ChatMenu {
  name: string
  items: { _id: string; name: string; response: string }[]
}

export interface ChatIssue {
  _id: string
  name: string
}

export interface UtmDetails {
  utmSource?: string
  utmMedium?: string
  utmCampaign?: string
}

export interface Named {
  _id: string
  name: string
}

export interface FilterOption {
  id: string
  name: string
}
