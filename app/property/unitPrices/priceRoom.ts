import type { StayDurationType } from '@/core/constants'
import { formatExactPrice } from '@/core/money'
import { i18n } from '@/core/texts/i18n'
import { daysBetween, formatDay, type Day } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'
import type { Currency } from '@/core/types'
import type { SearchParams } from '@/search/types'

import type { RoomPaymentPlan, RoomsPrice } from '../record/records'
import type { Coupon } from '../types'
import { appliesTo, calculateCoupon } from './discount'
import { promotionIn, type DiscountDetail } from './promotion'

/** A line in a list of prices. Discounts have a minus before the amount. */
interface RoomPriceLine {
  title: string
  convertedAmount: string
}

interface Installment {
  dueDate: Day
  amount: number
  convertedAmount: string
  /** The amount to pay on `dueDate`, including fees. */
  amountWithFee: number
  convertedAmountWithFee: string
}

/** A payment plan for a long stay. */
export interface InstallmentType {
  price: number
  convertedPrice: string
  /** Only set for monthly stays, where `price` includes the payment fees. */
  priceWithoutFees?: number
  /** The number of instalments. */
  times: number
  installments: Installment[]
}

/**
 * A room with all parts of its price for the searched stay. Amounts are in rupiah; fields that begin with `converted`
 * are formatted texts.
 */
export interface PricedRoom extends Omit<
  RoomsPrice,
  | 'hotelRoomId'
  | 'bedConfig'
  | 'size'
  | 'maxCapacity'
  | 'monthlyPrices'
  | 'yearlyPrices'
  | 'additionalFees'
  | 'discount'
> {
  roomId: string
  isHotel: boolean
  /** "With Breakfast", "Room Only" or "". */
  type: string
  size: string | number | null
  maxCapacity: number
  totalBed: number
  /** The searched type of stay if the room is not offered for it, otherwise null. */
  isNotAvailable: StayDurationType | null

  /** The payment plans for a monthly stay. Empty if another type of stay was searched. */
  monthlyPrices: InstallmentType[]
  yearlyPrices: InstallmentType[]

  /** The price before the promotion. `priceBeforeAdtFees` is the price after the promotion. */
  subTotal: number
  priceBeforeAdtFees: number
  /** The promotion that the price already includes. */
  discount: (DiscountDetail & { amount: number; convertedAmount: string }) | null
  specialRates: { title: string; discount: string; detail?: string }[]
  /** The extra charge if there are more guests than the price includes. */
  ppap: (RoomPriceLine & { amount: number }) | null
  additionalFees: (RoomPriceLine & { amount: number })[]
  totalAdditionalFees: number
  publicCoupon: RoomPriceLine | null
  total: number
  totalWithoutCoupon: number

  /** The price of one night, month or year, after the promotion and the coupon. */
  priceAfterCoupon: number
  convertedDirectBookPrice: string
  convertedSubTotal: string
  convertedTotal: string
}

interface PricingTerms {
  search: Pick<SearchParams, 'checkInDate' | 'checkOutDate' | 'stayDurationType' | 'numberOfGuests'>
  isHotel: boolean
  /** Whether a partner manages the home. Such a home has no payment plans, even if the room lists some. */
  isPartners?: boolean
  coupon: (Coupon & { isUsed: boolean }) | null
  currency: Currency
}

export function priceRoom(record: RoomsPrice, terms: PricingTerms): PricedRoom {
  const { search, isHotel, isPartners, coupon, currency } = terms
  const { hotelRoomId, bedConfig = [], monthlyPrices = [], yearlyPrices = [], ...room } = record
  const { directBookPrice = 0, dailyPrice = 0, breakfastIncluded } = record
  const { stayDurationType: stay, checkInDate, checkOutDate } = search
  const convert = (amount = 0) => formatExactPrice(amount, currency)

  const nights = daysBetween(checkInDate, checkOutDate)
  const { numberOfMonths, numberOfDays } = calculateStayDuration(checkInDate, checkOutDate)
  const units = { daily: nights, monthly: numberOfMonths, yearly: numberOfMonths / 12 }[stay]
  const price = directBookPrice * units + (stay === 'monthly' ? dailyPrice * numberOfDays : 0)

  const promotion = stay === 'yearly' ? undefined : promotionIn(record)
  const subTotal = promotion ? (price / (100 - promotion.percent)) * 100 : price

  const ppap = stay === 'daily' && !isHotel ? chargeExtraGuests(record, search.numberOfGuests, nights, convert) : null
  const fees = feesFor(record, stay)
  const totalAdditionalFees = [...fees, ...(ppap ? [ppap] : [])].reduce((sum, { amount }) => sum + amount, 0)

  const isCounted = appliesTo(coupon, record)
  const discount = isCounted ? calculateCoupon(coupon, price, stay === 'daily' ? directBookPrice : dailyPrice) : 0
  const totalWithoutCoupon = price + totalAdditionalFees
  const total = totalWithoutCoupon - discount
  const priceAfterCoupon = Math.max(0, directBookPrice - discount / units)

  return {
    ...room,
    roomId: hotelRoomId,
    isHotel,
    type: breakfastIncluded ? i18n.t('roomPrice.withBreakfast') : isHotel ? i18n.t('roomPrice.roomOnly') : '',
    size: String(record.size ?? '').trim() ? (record.size ?? null) : null,
    maxCapacity: record.maxCapacity || record.roomCapacity,
    totalBed: bedConfig.reduce((sum, { qty }) => sum + Number(qty), 0),
    isNotAvailable: isLetFor(record, stay) ? null : stay,
    monthlyPrices: stay === 'monthly' && !isPartners ? monthlyPrices.map(plan => monthlyPlan(plan, convert)) : [],
    yearlyPrices: stay === 'yearly' && !isPartners ? yearlyPrices.map(plan => planOf(plan, convert)) : [],
    subTotal,
    priceBeforeAdtFees: price,
    discount: promotion
      ? { ...promotion.detail, amount: subTotal - price, convertedAmount: `- ${convert(subTotal - price)}` }
      : null,
    specialRates: stay === 'yearly' ? [] : specialRates(record, stay),
    ppap,
    additionalFees: fees.map(fee => ({ ...fee, convertedAmount: convert(fee.amount) })),
    totalAdditionalFees,
    publicCoupon: isCounted
      ? { title: i18n.t('roomPrice.coupon', { code: coupon.code }), convertedAmount: `- ${convert(discount)}` }
      : null,
    total,
    totalWithoutCoupon,
    priceAfterCoupon,
    convertedDirectBookPrice: convert(priceAfterCoupon),
    convertedSubTotal: convert(subTotal),
    convertedTotal: convert(total),
  }
}

type Convert = (amount?: number) => string

function chargeExtraGuests(room: RoomsPrice, guests: number, nights: number, convert: Convert): PricedRoom['ppap'] {
  const { roomCapacity, pricePerPerson = 0, multiplyByGuest } = room
  const extra = Math.min(guests, room.maxCapacity || roomCapacity) - roomCapacity
  if (extra <= 0 || pricePerPerson <= 0 || multiplyByGuest) return null
  const amount = pricePerPerson * extra * nights
  const title = i18n.t('roomPrice.extraGuests', { guests: extra, price: convert(pricePerPerson * extra), nights })
  return { amount, convertedAmount: convert(amount), title }
}

/** Returns the additional fees. The internet is only charged for daily stays. */
const feesFor = ({ additionalFees = [] }: RoomsPrice, stay: StayDurationType) =>
  additionalFees
    .map(({ title = '', amount, ...fee }) => ({ ...fee, title, amount: Number(amount) }))
    .filter(({ title }) => stay === 'daily' || title.toLowerCase() !== 'internet charges')

const specialRates = ({ checkinPromotions = [] }: RoomsPrice, stay: StayDurationType) =>
  checkinPromotions
    .filter(({ type }) => type === 'minimumstay')
    .map(({ minimumstay = 1, discount, formattedStartDate, formattedEndDate }) => ({
      title: i18n.t('roomPrice.minimumStay', { nights: minimumstay }),
      discount: `${discount}%`,
      detail:
        stay === 'daily' && formattedStartDate && formattedEndDate
          ? [formattedStartDate, formattedEndDate].map(day => formatDay(day, i18n.locale)).join(' - ')
          : undefined,
    }))

/**
 * Whether a room is offered for the type of stay. Rooms from an external source are offered whenever they have a price.
 */
function isLetFor(room: RoomsPrice, stay: StayDurationType): boolean {
  const { dailyPriceActive, monthlyPriceActive, yearlyPriceActive } = room
  if (!(room.directBookPrice > 0)) return false
  if (room.externalSource !== 'direct') return true
  return { daily: dailyPriceActive, monthly: monthlyPriceActive, yearly: yearlyPriceActive }[stay] !== false
}

const planOf = ({ price, times, installments }: RoomPaymentPlan, convert: Convert): InstallmentType => ({
  price,
  convertedPrice: convert(price),
  times,
  installments: installments.map(part => ({
    ...part,
    convertedAmount: convert(part.amount),
    convertedAmountWithFee: convert(part.amountWithFee),
  })),
})

function monthlyPlan(plan: RoomPaymentPlan, convert: Convert): InstallmentType {
  const price = plan.installments.reduce((sum, { amountWithFee }) => sum + amountWithFee, 0)
  return {
    ...planOf({ ...plan, price }, convert),
    priceWithoutFees: plan.price,
  }
}
