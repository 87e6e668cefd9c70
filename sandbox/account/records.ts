import type { Day } from '@/core/time/day'

import { day, startOf } from '../core/clock'
import { collection } from '../core/collection'
import { idOf } from '../core/id'
import type { Language } from '../core/language'
import { countryCalled } from '../search/countries'
import { placeCalled } from '../search/records'

export interface User {
  _id: string
  /** The part of the e-mail address before the "@", plus a number if another user already has the same `genId`. */
  genId: string
  name: string
  email: string
  /** Missing for users who only sign in with Google, Facebook or Apple. */
  password?: string
  /** The phone number with the country code, such as "628125550001", or "" until the user has confirmed one. */
  phone: string
  canUpdatePhone: boolean
  /** Whether the user has already changed the name, which is possible only once. */
  haveUpdateName: boolean
  /** The id of the country. */
  country: string
  /** The id of the city. */
  city?: string
  address: string
  idNumber: string
  birthdate: Day
  prefLang: Language
  /**
   * Points that the user has earned, or spent if `point` is negative. `dateExpired` is 0 for points that never expire.
   */
  points: { point: number; type: string; dateExpired: number }[]
  needUpdatePass: boolean
  failedLogins: number
  dateCreated: number
  agent?: Agent
  /** The bank account for refunds. */
  bankAccountInfo?: { accountName: string; accountNumber: string; bank: string }
  /** The bank accounts to which a deposit can be returned. */
  listBankAccount: { _id: string; bankSource: string; accountNumber: string; accountName: string }[]
  /** The saved card. */
  ccInfo?: {
    xenditToken: string
    maskedCC: string
    midtransToken: string
    midtransTokenEx: string
    cardHolderName: string
    cardEx: string
  }
  /** The ids of the saved properties. */
  wishlist: string[]
  recent: View[]
}

interface Agent {
  agentCode: string
  referralCode: string
  npwp: string
  organization: string
  payout: { accountName: string; accountNumber: string; accountBank: string }
  commissions: {
    commissionAmount: number
    status: string
    booking: { formattedCheckinDate: Day; formattedCheckoutDate: Day }
  }[]
}

/** A property that somebody has viewed. */
export interface View {
  /** The id of the property. */
  property: string
  at: number
}

export const makeUser = (genId: string, name: string, phone: string, overrides: Partial<User> = {}): User => ({
  _id: idOf('users', genId),
  genId,
  name,
  email: `${genId}@example.com`,
  password: 'rahasia123',
  phone,
  canUpdatePhone: false,
  haveUpdateName: false,
  country: countryCalled('Indonesia')._id,
  city: placeCalled('jakarta')._id,
  address: 'Jalan Melati 12',
  idNumber: '3171010101900001',
  birthdate: '19900101',
  prefLang: 'id',
  points: [],
  needUpdatePass: false,
  failedLogins: 0,
  dateCreated: startOf(day(-400)),
  listBankAccount: [],
  wishlist: [],
  recent: [],
  ...overrides,
})

export const users = collection<User>('users', () => [
  makeUser('ayu', 'Ayu Lestari', '628125550001', {
    haveUpdateName: true,
    points: [
      { point: 250, type: 'REWARD', dateExpired: startOf(`${yearsFromNow(5)}1231`) },
      { point: 750, type: 'BOOKING', dateExpired: 0 },
      { point: 0, type: 'BOOKING', dateExpired: 0 },
    ],
  }),
  makeUser('budi', 'Budi Santoso', '628125550002', {
    bankAccountInfo: { accountName: 'Budi Santoso', accountNumber: '1230004567', bank: 'bca' },
    listBankAccount: [
      {
        _id: idOf('accounts', 'budi bca'),
        bankSource: 'BCA',
        accountNumber: '1230004567',
        accountName: 'Budi Santoso',
      },
      {
        _id: idOf('accounts', 'budi bni'),
        bankSource: 'BNI',
        accountNumber: '8810023344',
        accountName: 'Budi Santoso',
      },
    ],
    ccInfo: {
      xenditToken: 'sandbox-card-budi',
      maskedCC: '481111XXXXXX1114',
      midtransToken: '481111-1114-budi',
      midtransTokenEx: '',
      cardHolderName: 'BUDI SANTOSO',
      cardEx: '',
    },
    wishlist: [idOf('properties', 'KEN12A')],
  }),
  makeUser('citra', 'Citra Wulandari', '628125550003'),
  makeUser('dewi', 'Dewi Anggraini', '', { canUpdatePhone: true, dateCreated: startOf(day(0)) }),
  makeUser('eko', 'Eko Prasetyo', '628125550005', { needUpdatePass: true }),
  makeUser('farah', 'Farah Tan', '6581255506', {
    country: countryCalled('Singapore')._id,
    city: placeCalled('singapore')._id,
    prefLang: 'en',
  }),
  makeUser('gilang', 'Gilang Ramadhan', '628125550007', { password: undefined }),
  makeUser('hana', 'Hana Putri', '628125550008', {
    agent: {
      agentCode: 'HANA88',
      referralCode: 'HANA',
      npwp: '09.254.294.3-407.000',
      organization: 'Universitas Nusantara',
      payout: { accountName: 'Hana Putri', accountNumber: '7750012345', accountBank: 'Mandiri' },
      commissions: [commission(350_000, 'PAID', -60, 30), commission(125_000, 'PENDING', -5, 14)],
    },
  }),
  makeUser('indra', 'Indra Wijaya', '628125550009', { failedLogins: 5 }),
  makeUser('joko', 'Joko Susilo', '628125550010'),
])

const yearsFromNow = (count: number) => Number(day(0).slice(0, 4)) + count

const commission = (commissionAmount: number, status: string, checkin: number, nights: number) => ({
  commissionAmount,
  status,
  booking: { formattedCheckinDate: day(checkin), formattedCheckoutDate: day(checkin + nights) },
})
