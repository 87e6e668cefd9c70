import type { User } from '../account/records'
import { collection, Missing } from '../core/collection'
import type { Room } from '../property/types'
import { sampleOrders } from './samples'
import type { Order } from './types'

export const orders = collection<Order>('orders', sampleOrders)

/** Returns the booked or paid stays in a room, except the stay with the booking id `extended`. */
export const bookedStays = ({ hotelRoomId }: Room, extended?: string) =>
  orders.filter(({ room, bookedAt, host, payment, bookingId }) => {
    const isTaken = bookedAt !== undefined || (payment?.paidAt !== undefined && host !== 'refused')
    return isTaken && room === hotelRoomId && bookingId !== extended
  })

export const hasBooked = (user: string) => orders.some(order => order.user === user && order.bookedAt !== undefined)

/** Returns the order with this id, which can be the order's `genId`, or the id of its bid, booking or reservation. */
export function orderWith(id: string): Order {
  const found = orders.find(({ genId, bidId, bookingId, reservation }) =>
    [genId, bidId, bookingId, reservation].includes(id),
  )
  if (found) return found
  throw new Missing(`order ${id}`)
}

/**
 * Returns the order with this id, as `orderWith` does. Throws if the order belongs to another user. Everybody can open
 * bids that were placed without an account.
 */
export function orderOf(user: User | undefined, id: string): Order {
  const order = orderWith(id)
  const isOpen = order.user === undefined && order.bookedAt === undefined
  if (isOpen || (order.user !== undefined && order.user === user?.genId)) return order
  throw new Missing(`order ${id}`)
}
