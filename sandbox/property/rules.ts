import { addDays, addMonths, daysBetween, type Day } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'

import type { Coupon } from './coupons'
import type { Room, StayType } from './types'

export interface Stay {
  checkin: Day
  /** The day after the last night. */
  checkout: Day
}

type Availability = Pick<Room, 'units' | 'freeFrom' | 'closed'>

/** Whether a room is free on a night. `booked` contains all booked stays in the room. */
export function isFreeOn(night: Day, { units, freeFrom = night, closed }: Availability, booked: Stay[]): boolean {
  const taken = booked.filter(({ checkin, checkout }) => checkin <= night && night < checkout)
  return taken.length < units && freeFrom <= night && !closed.some(([from, to]) => from <= night && night <= to)
}

export function isFreeFor({ checkin, checkout }: Stay, room: Availability, booked: Stay[]): boolean {
  // It is enough to check the first night, and the nights on which another stay or a closed period begins. The room
  // cannot become full on any other night.
  const beginnings = [checkin, ...booked.map(stay => stay.checkin), ...room.closed.map(([from]) => from)]
  return beginnings.every(night => night < checkin || night >= checkout || isFreeOn(night, room, booked))
}

export interface FlexibleStay {
  checkin: Day
  nights: number
  /** The stay can begin up to this many days after `checkin`. */
  maxDelay: number
}

/** Returns the first day from which the room is free for the whole stay, or undefined if there is none. */
export function firstFreeDay(
  { checkin, nights, maxDelay }: FlexibleStay,
  room: Availability,
  booked: Stay[],
): Day | undefined {
  // It is enough to try the first day, and the days on which another stay or a closed period ends. The room cannot
  // become free on any other day.
  const ends = [...booked.map(({ checkout }) => checkout), ...room.closed.map(([, to]) => addDays(to, 1))]
  return [checkin, room.freeFrom ?? checkin, ...ends]
    .filter(day => checkin <= day && day <= addDays(checkin, maxDelay))
    .sort()
    .find(day => isFreeFor({ checkin: day, checkout: addDays(day, nights) }, room, booked))
}

type RoomPrices = Pick<Room, 'night' | 'month' | 'year'>

const amounts = { daily: 'night', monthly: 'month', yearly: 'year' } as const

/** Returns the price of one night, month or year, or 0 if the room is not let for such a stay. */
export const priceOf = (room: RoomPrices, stay: StayType) => room[amounts[stay]]

/** Returns the lowest price of the rooms for a type of stay, or 0 if no room is let for such a stay. */
export function fromPrice(rooms: RoomPrices[], stay: StayType): number {
  const prices = rooms.map(room => priceOf(room, stay)).filter(price => price > 0)
  return prices.length > 0 ? Math.min(...prices) : 0
}

/** Returns the price of a whole stay without fees. */
export function stayPrice(
  room: RoomPrices & Pick<Room, 'extraDay'>,
  type: StayType,
  { checkin, checkout }: Stay,
): number {
  if (type === 'daily') return room.night * daysBetween(checkin, checkout)
  const { numberOfMonths, numberOfDays } = calculateStayDuration(checkin, checkout)
  if (type === 'yearly') return Math.round((room.year * numberOfMonths) / 12)
  return room.month * numberOfMonths + room.extraDay * numberOfDays
}

/** Returns the number of whole months in these nights, but at least one. */
export const monthsIn = (checkin: Day, nights: number) =>
  Math.max(1, calculateStayDuration(checkin, addDays(checkin, nights)).numberOfMonths)

interface Installment {
  dueDate: Day
  amount: number
  /** `amount` plus the fees, if the fees are due with this payment. */
  amountWithFee: number
}

interface PaymentPlan {
  stay: StayType
  /** The length of the stay. */
  months: number
  /** The number of payments. */
  times: number
}

/**
 * Divides a price into equal payments. The first one is due today, and is larger if the price cannot be divided evenly.
 * The fees are due with it if there are several payments. Monthly stays are paid each month, and the payments for yearly
 * stays are spread over the whole stay.
 */
export function installmentsOf(
  price: number,
  fees: number,
  { stay, months, times }: PaymentPlan,
  today: Day,
): Installment[] {
  const part = Math.floor(price / times)
  const span = stay === 'monthly' ? times : months
  return Array.from({ length: times }, (_, index) => {
    const amount = index === 0 ? price - part * (times - 1) : part
    return {
      dueDate: addMonths(today, Math.floor((index * span) / times)),
      amount,
      amountWithFee: index === 0 && times > 1 ? amount + fees : amount,
    }
  })
}

type CouponTerms = Pick<Coupon, 'discountType' | 'amount' | 'percentage' | 'maxDiscount' | 'perUnit' | 'freeNights'>

/** Returns the discount of a coupon. `count` is the number of nights or months. Free nights are worth `nightPrice`. */
export function discountOf(
  { discountType, amount, percentage, maxDiscount, perUnit, freeNights }: CouponTerms,
  purchase: number,
  count = 1,
  nightPrice = 0,
) {
  if (freeNights) return Math.min(freeNights * nightPrice, purchase)
  const times = perUnit ? count : 1
  const discount = discountType === 'nominal' ? amount * times : (purchase * percentage) / 100
  return Math.min(discount, purchase, (maxDiscount ?? Infinity) * times)
}
