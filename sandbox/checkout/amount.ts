import { daysBetween } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'

import type { Property, Room } from '../property/types'
import type { Order } from '../stays/types'
import { sumOf } from './unit/price'

const CARD_FEE = 3
const KREDIVO_FEE = 0.02255

type PricedOrder = Pick<
  Order,
  'checkin' | 'checkout' | 'stayDurationType' | 'price' | 'dailyPrice' | 'plan' | 'fees' | 'adults'
>
type GuestRules = Pick<Room, 'roomCapacity' | 'maxCapacity' | 'pricePerPerson' | 'multiplyByGuest'>

interface PricedHome {
  property: Pick<Property, 'propertyType'>
  room: GuestRules
}

interface PaymentChoice {
  paymentType: string
  /** The total discount from coupons, points and card promotions, in rupiah. */
  discount: number
  /** The fee for paying in instalments, in per cent. */
  percentage?: number
}

/**
 * Returns the price of the stay, or the first payment of a payment plan. Coupons with a percentage apply to this
 * amount.
 */
export function subTotalOf({ price, dailyPrice, plan, fees, stayDurationType: type, checkin, checkout }: PricedOrder) {
  const { numberOfMonths, numberOfDays } = calculateStayDuration(checkin, checkout)
  const base =
    type === 'daily'
      ? price * daysBetween(checkin, checkout)
      : (plan?.[0]?.amount ?? price * numberOfMonths + dailyPrice * numberOfDays)
  return base + sumOf(fees.filter(isInsurance))
}

/**
 * Returns the amount due at the checkout without the deposit. `amount` includes `fee`, the fee of the payment method.
 */
export function amountDue(order: PricedOrder, { property, room }: PricedHome, choice: PaymentChoice) {
  const others = sumOf(order.fees.filter(fee => !isInsurance(fee)))
  const guests = property.propertyType === 'hotel' ? 0 : extraGuests(order, room)
  const net = Math.max(0, subTotalOf(order) + guests + others - choice.discount)
  const fee = Math.round(methodFee(net, order, choice))
  return { amount: Math.round(net + fee), fee }
}

const isInsurance = ({ title }: { title: string }) => title.toLowerCase() === 'insurance fee'

function extraGuests({ stayDurationType, adults, checkin, checkout }: PricedOrder, room: GuestRules): number {
  if (stayDurationType !== 'daily' || room.multiplyByGuest) return 0
  const count = Math.max(0, Math.min(adults, room.maxCapacity) - room.roomCapacity)
  return room.pricePerPerson * count * daysBetween(checkin, checkout)
}

function methodFee(net: number, { stayDurationType }: PricedOrder, { paymentType, percentage }: PaymentChoice): number {
  if (paymentType === 'kredivo') return net * KREDIVO_FEE
  const percent = percentage ?? (paymentType === 'credit_card' && stayDurationType !== 'daily' ? CARD_FEE : 0)
  return net / ((100 - percent) / 100) - net
}
