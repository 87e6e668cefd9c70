import { clock, day } from '../core/clock'
import { isFreeFor } from '../property/rules'
import { refuse } from '../stays/changes'
import { homeOf } from '../stays/home'
import { bookedStays, orders } from '../stays/records'
import type { Order } from '../stays/types'
import { isPayable } from './pay/payment'

/** Whether an order can still become a stay: its first day has not passed, and nobody else has paid for its nights. */
export function isStillFree(order: Order): boolean {
  const { room } = homeOf(order)
  const others = bookedStays(room).filter(other => other !== order && other.genId !== order.parentBooking)
  return order.checkin >= day(0) && isFreeFor(order, room, others)
}

/** Refuses other unpaid orders for the same nights after an order was paid. */
export const refuseOthers = ({ room }: Order) =>
  orders.filter(order => order.room === room && isPayable(order, clock.now()) && !isStillFree(order)).forEach(refuse)
