import { formatExactPrice } from '@/core/money'
import { dayOf, daysBetween, minuteOf } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'
import type { Currency } from '@/core/types'
import type { SearchParams } from '@/search/types'

import {
  BASE_DURATION_MANUAL_CONFIRMATION,
  hoursLeftToday,
  MAX_HOUR_MANUAL_CONFIRMATION,
} from '../shared/confirmationTime'
import type { Coupon, SelectedAddOn } from '../types'
import { appliesTo, calculateCoupon } from './discount'
import type { InstallmentType, PricedRoom } from './priceRoom'

/** The room to book, priced with everything that was chosen for it. */
export interface AccommodationRoomDetail extends PricedRoom {
  firstPayment: number
  convertedFirstPayment: string
  /** The hours in which the host answers a bid. */
  confirmationDuration: number
  /** What the stay costs before its promotion. */
  convertedFullPrice: string
}

type PricedStay = Pick<SearchParams, 'checkInDate' | 'checkOutDate' | 'stayDurationType' | 'parentBookingId'>

export interface RoomChoices {
  room: PricedRoom
  /** -1 while no plan is chosen; the first one is counted then. */
  planIndex: number
  addOns: SelectedAddOn[]
  coupon: (Coupon & { isUsed: boolean }) | null
  search: PricedStay
  currency: Currency
  /** The present time in Unix milliseconds. */
  now: number
}

export function detailOf({ room, planIndex, addOns, coupon, search, currency, now }: RoomChoices) {
  const convert = (amount: number) => formatExactPrice(amount, currency)
  const plan = plansOf(room, search)[Math.max(0, planIndex)] ?? null
  const price = plan ? planPrice(plan, search) : priceWithoutPlan(room, search)
  const extras = addOns.reduce((sum, addOn) => sum + (addOn.price || 0), 0)

  const { stayDurationType: stay } = search
  const isCounted = appliesTo(coupon, room)
  const nightPrice = stay === 'daily' ? room.directBookPrice : (room.dailyPrice ?? 0)
  const discount = isCounted ? calculateCoupon(coupon, price.priceBeforeAdtFees, nightPrice) : 0

  // The first of several payments includes the fees already.
  const fees = plan?.times === 1 ? sumOf(feesOf(room, search)) : 0
  const total = price.total + extras - discount
  const firstPayment = price.firstPayment + fees + extras - discount

  return {
    ...room,
    subTotal: price.subTotal,
    priceBeforeAdtFees: price.priceBeforeAdtFees,
    total,
    firstPayment,
    publicCoupon: isCounted ? { title: coupon.code, convertedAmount: `- ${convert(discount)}` } : null,
    confirmationDuration: confirmationHours(search, now),
    // The price of a plan already includes the promotion.
    convertedFullPrice: convert(price.subTotal + (plan && room.discount ? room.discount.amount : 0)),
    convertedSubTotal: convert(price.subTotal),
    convertedTotal: convert(total),
    convertedFirstPayment: convert(firstPayment),
  } satisfies AccommodationRoomDetail
}

export const plansOf = ({ monthlyPrices, yearlyPrices }: PricedRoom, { stayDurationType }: PricedStay) =>
  ({ daily: [], monthly: monthlyPrices, yearly: yearlyPrices })[stayDurationType]

/** `subTotal` is for one year of a yearly stay. */
function planPrice(plan: InstallmentType, { stayDurationType, checkInDate, checkOutDate }: PricedStay) {
  const [first] = plan.installments
  const total = plan.priceWithoutFees ?? plan.price
  const years = calculateStayDuration(checkInDate, checkOutDate).numberOfMonths / 12
  return {
    subTotal: stayDurationType === 'yearly' ? total / years : total,
    total,
    priceBeforeAdtFees: first?.amount ?? total,
    firstPayment: first?.amountWithFee ?? total,
  }
}

/** The price of a stay that is paid at once. */
function priceWithoutPlan(room: PricedRoom, search: PricedStay) {
  const total = room.totalWithoutCoupon - sumOf(room.additionalFees) + sumOf(feesOf(room, search))
  return { subTotal: room.subTotal, priceBeforeAdtFees: room.priceBeforeAdtFees, total, firstPayment: total }
}

/** An extension has no cleaning fee. */
const feesOf = ({ additionalFees }: PricedRoom, { parentBookingId }: PricedStay) =>
  additionalFees.filter(({ title }) => !parentBookingId || title.toLowerCase() !== 'cleaning fee')

const sumOf = (fees: { amount: number }[]) => fees.reduce((sum, { amount }) => sum + amount, 0)

/** The length in months from which the host has more time to answer. */
const LONG_STAY = 4
const MINUTES_A_DAY = 24 * 60

/** Hours in which the host answers a bid; for a long stay until early afternoon of the first day, or two days. */
export function confirmationHours({ checkInDate, checkOutDate }: PricedStay, now: number): number {
  if (calculateStayDuration(checkInDate, checkOutDate).numberOfMonths < LONG_STAY) {
    return BASE_DURATION_MANUAL_CONFIRMATION
  }
  const minute = minuteOf(now)
  const daysLeft = daysBetween(dayOf(now), checkInDate)
  if (daysLeft <= 0) return hoursLeftToday(Math.floor(minute / 60))
  const minutesLeft = daysLeft * MINUTES_A_DAY - minute
  const isSoon = Math.floor(minutesLeft / 60) <= 48
  return isSoon ? Math.ceil(minutesLeft / 60) + MAX_HOUR_MANUAL_CONFIRMATION : 48
}

/** The nights that one payment covers. */
export function nightsOfOnePayment(
  room: PricedRoom | null,
  planIndex: number,
  { nights, stayDurationType }: Pick<SearchParams, 'nights' | 'stayDurationType'>,
): number {
  if (!room || stayDurationType === 'daily') return nights
  const plan = room.monthlyPrices[planIndex] ?? room.yearlyPrices[planIndex]
  return Math.ceil(nights / (plan?.times ?? 1))
}
