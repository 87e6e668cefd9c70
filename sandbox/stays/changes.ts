import { users } from '../account/records'
import { clock, day, startOf } from '../core/clock'
import { findOne } from '../core/collection'
import { idOf } from '../core/id'
import { localised } from '../core/language'
import { Refused } from '../core/route'
import { freesFromDeposit } from '../property/coupons'
import { depositOf, homeOf } from './home'
import { checkinStatus } from './rules'
import { newCare } from './services/care'
import { services } from './services/records'
import { staff } from './staff'
import type { Order } from './types'

/** Turns a bid into a booking. */
export function book(order: Order) {
  if (order.bookedAt !== undefined) return
  const { property } = homeOf(order)
  const isOurs = property.propertyManagementType === 'RPM'
  order.bookedAt = clock.now()
  order.staff = isOurs ? staff[0]?.opsId : undefined
  order.deposits = depositsOf(order)
  if (isOurs && property.services.length > 0) {
    order.reservation = idOf('reservations', order.genId)
    order.care = newCare(property)
    order.care.cleaning.points = visitsBoughtWith(order)
  }
  if (property.network) order.messageCenter = `/rumora/messages/${order.genId}`
}

/** Returns the number of cleaning visits that the guest has bought together with the stay. */
function visitsBoughtWith({ fees }: Order): number {
  const withCleaning = services.filter(({ code }) => code === 'cleaning' || code === 'linen')
  const visits = fees.map(({ amount, hotelAdditionalItemId }) => {
    const service = withCleaning.find(({ _id }) => _id === hotelAdditionalItemId)
    return service ? (service.points * amount) / service.price : 0
  })
  return visits.reduce((sum, count) => sum + count, 0)
}

/** The amount in rupiah that earns one point. */
const POINT_PRICE = 25_000

/** Books an order that has been paid. Guests earn points with stays by the night. */
export function bookPaid(order: Order) {
  book(order)
  const point = Math.floor((order.payment?.realAmount ?? 0) / POINT_PRICE)
  if (order.stayDurationType !== 'daily' || point === 0) return
  findOne(users, { genId: order.user }).points.push({ point, type: 'BOOKING', dateExpired: startOf(day(365)) })
}

function depositsOf(order: Order): Order['deposits'] {
  const { payment } = order
  const isPaid = payment !== undefined && payment.deposit > 0
  const isWaived = !isPaid && payment?.coupons.some(freesFromDeposit)
  const amount = isWaived ? 0 : depositOf(order)
  if (amount === 0) return []
  return [
    {
      _id: idOf('deposits', order.genId),
      type: 'deposit',
      amount,
      status: isPaid ? 'confirmed' : 'needPayment',
      paymentType: isPaid ? payment.paymentType : undefined,
      formattedDueDate: order.checkin,
    },
  ]
}

/**
 * Accepts an order on behalf of the host. Paid orders are booked immediately, and unpaid ones as soon as they are paid.
 */
export function accept(order: Order) {
  order.host = 'accepted'
  if (order.payment?.status === 'confirmed') bookPaid(order)
}

export function refuse(order: Order) {
  order.host = 'refused'
  order.refusedAt = clock.now()
}

export function checkIn(order: Order) {
  if (checkinStatus(order, day(0)) === 0)
    throw new Refused(
      localised('The check-in opens three days before your stay', 'Check-in dibuka tiga hari sebelum Anda menginap'),
    )
  order.checkedIn = true
  changeDoorCode(order)
}

export function changeDoorCode(order: Order) {
  const digits = parseInt(idOf('door codes', `${order.genId} ${order.doorCode} ${clock.now()}`).slice(0, 8), 16)
  order.doorCode = String(digits % 1_000_000).padStart(6, '0')
}

/** Adds a booking that was made elsewhere to a user's bookings, if the PIN is right. */
export function addBooking(order: Order | undefined, pin: string, user: string) {
  if (order?.pin === undefined || order.pin !== pin || order.user !== undefined) {
    throw new Refused('Make sure your credentials are correct or contact our customer service team')
  }
  order.user = user
}
