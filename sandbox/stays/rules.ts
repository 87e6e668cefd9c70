import { addDays, type Day } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'

import { DAY, HOUR, startOf } from '../core/clock'
import type { Room } from '../property/types'
import type { Order } from './types'

type State = Pick<Order, 'host' | 'bookedAt' | 'payment'>

/** Whether an order is booked as soon as it is paid. Other orders first have to be accepted by the host. */
export const isAuto = ({ host }: Pick<Order, 'host'>) => host === 'none' || host === 'accepted'

/** Returns the status of an order, as the backend calls it. */
export function statusOf({ host, bookedAt, payment }: State) {
  if (bookedAt !== undefined) return 'approved'
  if (host === 'refused') return 'rejected'
  if (payment?.status === 'confirmed') return 'pending'
  return payment?.transfer ? 'needConf' : 'needPayment'
}

/**
 * Returns how many hours the host has to answer a request to book: a day if the guest has offered a lower price, and
 * otherwise two hours. A stay of four months or more has until 13:00 of the first day, or 48 hours if that is far away.
 */
export function hoursToAnswer({ checkin, checkout, stayDurationType, price }: Order, { night }: Room, now: number) {
  if (stayDurationType === 'daily' && price < night) return 24
  if (calculateStayDuration(checkin, checkout).numberOfMonths < 4) return 2
  const hoursLeft = (startOf(checkin) + 13 * HOUR - now) / HOUR
  return hoursLeft < 62 ? Math.max(2, Math.ceil(hoursLeft)) : 48
}

const isOver = ({ checkout }: Pick<Order, 'checkout'>, today: Day) => checkout < today

/**
 * Whether an order is in the list of current orders. Expired orders stay in the list for a day, and refused orders for
 * a week.
 */
function isActive(order: Order, today: Day, now: number): boolean {
  const { payment, bookedAt, refusedAt = 0 } = order
  if (isOver(order, today)) return false
  if (bookedAt !== undefined) return true
  if (!payment) return false
  const status = statusOf(order)
  if (status === 'needPayment') return now < payment.dateExpired + DAY
  return status !== 'rejected' || now < refusedAt + 7 * DAY
}

/** Returns the user's current orders, sorted by check-in. Orders that can still be paid come first. */
export function activeOrders(orders: Order[], user: string, today: Day, now: number): Order[] {
  const isSettled = (order: Order) => statusOf(order) !== 'needPayment' || (order.payment?.dateExpired ?? 0) <= now
  return orders
    .filter(order => order.user === user && isActive(order, today, now))
    .sort((one, other) => Number(isSettled(one)) - Number(isSettled(other)) || one.checkin.localeCompare(other.checkin))
}

/** Returns the user's past stays, the latest first. */
export const pastOrders = (orders: Order[], user: string, today: Day) =>
  orders
    .filter(order => order.user === user && order.bookedAt !== undefined && isOver(order, today))
    .sort((one, other) => other.checkin.localeCompare(one.checkin))

/** Returns the user's stays in a property that a new stay can extend. They must not end before the new stay begins. */
export const extendableOrders = (orders: Order[], user: string, property: string, checkin: Day) =>
  orders.filter(
    order =>
      order.user === user && order.property === property && order.bookedAt !== undefined && order.checkout >= checkin,
  )

const PAGE_SIZE = 8

/** Returns one page of a list. Pages are counted from 1. */
export const pageOf = <Item>(items: Item[], page: number) => items.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE)

/** Returns 0 if the guest cannot check in yet, 1 if the check-in is open, and 2 if the guest has checked in. */
export function checkinStatus({ checkedIn, checkin, bookedAt }: Order, today: Day) {
  if (checkedIn) return 2
  return bookedAt !== undefined && addDays(checkin, -3) <= today ? 1 : 0
}
