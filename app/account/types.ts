import type { Day } from '@/core/time/day'
import type { Named } from '@/core/types'

/** The bank account for refunds. All members are "" after it was removed. */
export interface BankAccountInfo {
  accountName: string
  accountNumber: string
  bank: string
}

/** A bank account that the user has proved to be their own. */
interface VerifiedAccount {
  _id: string
  bankSource: string
  accountNumber: string
  accountName: string
}

/** A saved card. All its texts are "" after it was removed. */
export interface CardInfo {
  xenditToken: string
  maskedCC: string
  midtransToken: string
  midtransTokenEx: string
  cardHolderName: string
  cardEx: string
  /** Whether the card can also pay the deposit. */
  hasXenditToken?: boolean
}

type PointEntry = number | string | { point: number | string }

/** The record of the signed-in user, as the main backend sends it. The user's own calls carry its `key`. */
export interface UserData {
  _id: string
  key: string
  name?: string
  email?: string
  /** Digits with the country code, "" until one is verified. */
  phone?: string
  /** The public id. */
  genId?: string
  country?: Named & { code: string }
  city?: Partial<Named>
  address?: string
  idNumber?: string
  birthdate?: Day
  prefLang?: string
  /** Only agent partners have one. */
  agentCode?: string
  referralCode?: string
  isAmbassador?: boolean
  isRumoraAgentPatner?: boolean
  /** The bank account of an agent partner. */
  accountName?: string
  accountNumber?: string
  accountBank?: string
  /** The tax number of an agent partner, and their campus or office. */
  npwp?: string
  organization?: string
  point?: number | PointEntry[]
  isPasswordExists?: boolean
  needUpdatePass?: boolean
  canUpdatePhone?: boolean
  /** Whether the name has been changed, which is possible only once. */
  haveUpdateName?: boolean
  haveBooked?: boolean
  dateCreated?: number
  bankAccountInfo?: BankAccountInfo
  listBankAccount?: VerifiedAccount[]
  ccInfo?: CardInfo
}

/** A country or a city. */
export interface ChosenPlace {
  id: string
  name: string
}

/** Members that are copied from the record unchanged. */
type CopiedUserField =
  | 'name'
  | 'email'
  | 'genId'
  | 'agentCode'
  | 'referralCode'
  | 'phone'
  | 'address'
  | 'idNumber'
  | 'birthdate'
  | 'prefLang'
  | 'isPasswordExists'
  | 'isAmbassador'
  | 'accountName'
  | 'accountNumber'
  | 'accountBank'
  | 'npwp'
  | 'organization'
  | 'bankAccountInfo'
  | 'needUpdatePass'
  | 'haveUpdateName'
  | 'canUpdatePhone'
  | 'dateCreated'
  | 'haveBooked'
  | 'listBankAccount'

/** The user as screens see it: a guest or a signed-in user. */
export type SessionUser =
  | { isLoggedIn: false; sesId: string }
  | ({
      isLoggedIn: true
      sesId: string
      id: string
      key: string
      country: ChosenPlace & { code: string }
      city: ChosenPlace | null
      point: number
      isAgentPartner: boolean
      /** Only when a card is saved. */
      ccInfo?: CardInfo
    } & Pick<UserData, CopiedUserField>)

/** A user who is signed in. */
export type Member = Extract<SessionUser, { isLoggedIn: true }>

/** The coupon for a new user. */
export interface RegisterCoupon {
  /** Holds "daily", "monthly" or "yearly", or several of them. */
  stayDurationType: string | string[]
  formattedDateExpired: Day
}

/** Points that were earned or spent. `dateExpired` is in Unix milliseconds, or 0 for points that never expire. */
export interface PointHistory {
  point: number
  type?: string
  dateExpired: number
}

/** What a partner earns with a booking, in rupiah. */
export interface Commission {
  commissionAmount: number
  status?: string
  booking?: { formattedCheckinDate?: Day; formattedCheckoutDate?: Day }
}

/** Who the user is in the support chat, and the channel of the present talk. */
export interface UserChatData {
  userId: string
  nickname: string
  token: string
  channel: string
  /** "YYYYMMDDHHmmss" */
  lastUpdated: string
}

export interface ProfileFields {
  name: string
  idNumber: string
  address: string
  countryId: string
  /** "" for a city that is not in the list. */
  cityId?: string
  birthdate?: Day
  prefLang?: 'en' | 'id'
}
