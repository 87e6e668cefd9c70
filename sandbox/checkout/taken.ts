import { isFreeFor } from '../property/rules'
import { refuse } from '../stays/changes'
import { homeOf } from '../stays/home'
import { bookedStays, orders } from '../stays/records'
import type { Order } from '../stays/types'
import { isPayable } from './pay/payment'

/** Whether the nights of an order are still free, because nobody else has paid for them. */
export function isStillFree(order: Order): boolean {
  const { room } = homeOf(order)
  const others = bookedStays(room).filter(other => other !== order && other.genId !== order.parentBooking)
  return isFreeFor(order, room, others)
}

/** Refuses all other unpaid orders for the nights of a paid order. */
export const refuseOthers = ({ room }: Order) =>
  orders.filter(order => order.room === room && isPayable(order) && !isStillFree(order)).forEach(refuse)
