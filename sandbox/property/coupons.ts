import type { Day } from '@/core/time/day'

import { day } from '../core/clock'
import { collection, findOne } from '../core/collection'
import type { Gaps } from '../core/gaps'
import { idOf } from '../core/id'
import { guestLanguage, localised, type BilingualText } from '../core/language'
import { discountOf, monthsIn } from './rules'
import type { Property, StayType } from './types'

/** A discount. Guests get it by entering a code, through a deal, on the page of a home, or for sharing a home. */
export interface Coupon {
  _id: string
  code: string
  discountType: 'nominal' | 'percentage'
  amount: number
  percentage: number
  maxDiscount?: number
  /** Whether `amount` and `maxDiscount` apply to each night or month, and not to the whole stay. */
  perUnit: boolean
  /** The number of free nights. A coupon with free nights has no amount. */
  freeNights?: number
  isFlashSaleCoupon: boolean
  campaign?: string
  note: string
  /** The time in Jakarta at which the coupon expires, as "YYYYMMDDHHmm". */
  formattedTimeEnd?: string
  stayDurationType: StayType[]
  minNumberOfNights: number
  firstBuyerOnly: boolean
  usageType: '' | 'single'
  autoApply: boolean
  disableCC: boolean
  noDeposit: boolean
  doesntGetPoints: boolean
  cfIncluded: boolean
  /** Whether the coupon is in the app's list of coupons. */
  listed: boolean
  /** The reason why the coupon is always refused. Missing for valid coupons. */
  refusal?: BilingualText
  gaps?: Gaps
}

/** The coupon that every user gets until the first booking. */
export const FOR_NEW_GUESTS = 'TAMUBARU'

const anyStay: StayType[] = ['daily', 'monthly', 'yearly']

const coupon = (code: string, overrides: Partial<Coupon>): Coupon => ({
  _id: idOf('coupons', code),
  code,
  discountType: overrides.percentage ? 'percentage' : 'nominal',
  amount: 0,
  percentage: 0,
  perUnit: false,
  isFlashSaleCoupon: false,
  note: '',
  stayDurationType: anyStay,
  minNumberOfNights: 1,
  firstBuyerOnly: false,
  usageType: '',
  autoApply: false,
  disableCC: false,
  noDeposit: false,
  doesntGetPoints: false,
  cfIncluded: false,
  listed: false,
  ...overrides,
})

const deal = (code: string, stay: StayType, overrides: Partial<Coupon>) =>
  coupon(code, { perUnit: true, isFlashSaleCoupon: true, stayDurationType: [stay], ...overrides })

export const coupons = collection<Coupon>('coupons', () => [
  coupon('HEMAT500', { amount: 500_000, campaign: 'HEMAT500' }),
  coupon(FOR_NEW_GUESTS, {
    amount: 500_000,
    campaign: FOR_NEW_GUESTS,
    firstBuyerOnly: true,
    usageType: 'single',
    listed: true,
  }),
  coupon('HEMAT50', { amount: 50_000, listed: true, formattedTimeEnd: `${day(12)}2359` }),
  coupon('DISKON10', { percentage: 10, maxDiscount: 100_000, listed: true }),
  coupon('HEMAT10', { percentage: 10, maxDiscount: 100_000, listed: true }),
  coupon('BULANAN', {
    amount: 250_000,
    stayDurationType: ['monthly'],
    listed: true,
    gaps: { maxDiscount: null, note: null },
  }),
  coupon('TANPADEPO', { amount: 100_000, noDeposit: true, listed: true }),
  coupon('TANPAKARTU', { amount: 75_000, disableCC: true, listed: true }),
  coupon('HABIS', { amount: 100_000, refusal: { en: 'This coupon has run out', id: 'Kuota kupon ini sudah habis' } }),
  coupon('BAGI100', { amount: 100_000, usageType: 'single' }),
  coupon('BONUSMALAM', { freeNights: 1, minNumberOfNights: 3 }),

  deal('MALAM20', 'daily', { percentage: 20, maxDiscount: 200_000 }),
  deal('MALAM30', 'daily', { percentage: 30, maxDiscount: 300_000 }),
  deal('BULAN1JT', 'monthly', { amount: 1_000_000 }),
  deal('PEKAN10', 'monthly', { percentage: 10, maxDiscount: 1_000_000 }),
  deal('MALAM75', 'daily', { amount: 75_000 }),
  deal('DAGO10', 'daily', { percentage: 10, maxDiscount: 100_000 }),
])

/** Returns the coupon of the property's current deal for a type of stay. */
export const dealFor = ({ deals }: Property, stay: StayType) =>
  coupons.find(
    ({ code, stayDurationType }) => stayDurationType.includes(stay) && deals.some(deal => deal.coupon === code),
  )

/** Returns the price of a night, month or year after the discount of the property's current deal. */
export function priceInDeal(property: Property, stay: StayType, price: number): number {
  const deal = dealFor(property, stay)
  return price - (deal ? discountOf(deal, price) : 0)
}

export const couponCalled = (code: string) => findOne(coupons, { code })

/** Whether a guest with this coupon pays no deposit. */
export const freesFromDeposit = ({ code }: Pick<Coupon, 'code'>) => couponCalled(code).noDeposit

const indonesian = { daily: 'harian', monthly: 'bulanan', yearly: 'tahunan' }

/** Returns why a coupon cannot be used for a stay, or "" if it can. */
export function refusalForStay(coupon: Coupon, nights: number, asked?: StayType): string {
  const { refusal, stayDurationType, minNumberOfNights } = coupon
  if (asked !== undefined && !stayDurationType.includes(asked)) {
    return localised(
      `This coupon is for ${stayDurationType.join(' and ')} stays only`,
      `Kupon ini hanya untuk sewa ${stayDurationType.map(type => indonesian[type]).join(' dan ')}`,
    )
  }
  if (nights < minNumberOfNights) {
    return localised(
      `This coupon is for ${minNumberOfNights} nights or more`,
      `Kupon ini untuk minimal ${minNumberOfNights} malam`,
    )
  }
  return refusal?.[guestLanguage()] ?? ''
}

/**
 * Returns how often a `perUnit` coupon applies to a stay: once for each night of a daily stay, and once for each month
 * of a longer one.
 */
export const couponUnits = (checkin: Day, nights: number, type?: StayType) =>
  type === 'daily' ? nights : monthsIn(checkin, nights)
