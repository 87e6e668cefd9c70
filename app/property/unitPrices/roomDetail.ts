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

/** The room to book, priced with the chosen payment plan, add-ons and coupon. */
export interface AccommodationRoomDetail extends PricedRoom {
  firstPayment: number
  convertedFirstPayment: string
  /** How many hours the host has to confirm the booking. */
  confirmationDuration: number
  /** The price of the stay before the promotion. */
  convertedFullPrice: string
}

type PricedStay = Pick<SearchParams, 'checkInDate' | 'checkOutDate' | 'stayDurationType' | 'parentBookingId'>

export interface RoomChoices {
  room: PricedRoom
  /** The index of the chosen payment plan. If it is -1, none is chosen, and the first plan is used. */
  planIndex: number
  addOns: SelectedAddOn[]
  coupon: (Coupon & { isUsed: boolean }) | null
  search: PricedStay
  currency: Currency
  /** The current time in Unix milliseconds. */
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

  // If there are several instalments, the first one already includes the fees.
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
    // The price of a plan already includes the promotion, so the discount is added back.
    convertedFullPrice: convert(price.subTotal + (plan && room.discount ? room.discount.amount : 0)),
    convertedSubTotal: convert(price.subTotal),
    convertedTotal: convert(total),
    convertedFirstPayment: convert(firstPayment),
  } satisfies AccommodationRoomDetail
}

export const plansOf = ({ monthlyPrices, yearlyPrices }: PricedRoom, { stayDurationType }: PricedStay) =>
  ({ daily: [], monthly: monthlyPrices, yearly: yearlyPrices })[stayDurationType]

/** Returns the price of a stay with a payment plan. For a yearly stay, `subTotal` is the price of one year. */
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

/** Returns the price of a stay that is paid at once. */
function priceWithoutPlan(room: PricedRoom, search: PricedStay) {
  const total = room.totalWithoutCoupon - sumOf(room.additionalFees) + sumOf(feesOf(room, search))
  return { subTotal: room.subTotal, priceBeforeAdtFees: room.priceBeforeAdtFees, total, firstPayment: total }
}

/** Returns the fees of a stay. There is no cleaning fee for extending a booking. */
const feesOf = ({ additionalFees }: PricedRoom, { parentBookingId }: PricedStay) =>
  additionalFees.filter(({ title }) => !parentBookingId || title.toLowerCase() !== 'cleaning fee')

const sumOf = (fees: { amount: number }[]) => fees.reduce((sum, { amount }) => sum + amount, 0)

/** From this number of months on, the host has more time to confirm a booking. */
const LONG_STAY = 4

/**
 * Returns how many hours the host has to confirm a booking. For a long stay, the host has until 13:00 on the check-in
 * day, or 48 hours if check-in is more than two days away.
 */
export function confirmationHours({ checkInDate, checkOutDate }: PricedStay, now: number): number {
  if (calculateStayDuration(checkInDate, checkOutDate).numberOfMonths < LONG_STAY) {
    return BASE_DURATION_MANUAL_CONFIRMATION
  }
  const minute = minuteOf(now)
  const daysLeft = daysBetween(dayOf(now), checkInDate)
  if (daysLeft <= 0) return hoursLeftToday(Math.floor(minute / 60))
  const hoursToFirstDay = daysLeft * 24 - minute / 60
  return hoursToFirstDay < 49 ? Math.ceil(hoursToFirstDay) + MAX_HOUR_MANUAL_CONFIRMATION : 48
}

/** Returns the number of nights that one payment covers. */
export function nightsOfOnePayment(
  room: PricedRoom | null,
  planIndex: number,
  { nights, stayDurationType }: Pick<SearchParams, 'nights' | 'stayDurationType'>,
): number {
  if (!room || stayDurationType === 'daily') return nights
  const plan = room.monthlyPrices[planIndex] ?? room.yearlyPrices[planIndex]
  return Math.ceil(nights / (plan?.times ?? 1))
}
