import type { User } from '../account/records'
import { collection, Missing } from '../core/collection'
import type { Room } from '../property/types'
import { sampleOrders } from './samples'
import type { Order } from './types'

export const orders = collection<Order>('orders', sampleOrders)

/** The stays that occupy a room: all that are booked or paid, without the one that is being extended. */
export const bookedStays = ({ hotelRoomId }: Room, extended?: string) =>
  orders.filter(({ room, bookedAt, host, payment, bookingId }) => {
    const isTaken = bookedAt !== undefined || (payment?.paidAt !== undefined && host !== 'refused')
    return isTaken && room === hotelRoomId && bookingId !== extended
  })

export const hasBooked = (user: string) => orders.some(order => order.user === user && order.bookedAt !== undefined)

/** Finds an order by its code, or by the id of its bid, its booking or its reservation. */
export function orderWith(id: string): Order {
  const found = orders.find(({ genId, bidId, bookingId, reservation }) =>
    [genId, bidId, bookingId, reservation].includes(id),
  )
  if (found) return found
  throw new Missing(`order ${id}`)
}

/** Finds an order of this user in the same way. A bid without a user belongs to whoever signs in to pay for it. */
export function orderOf(user: User | undefined, id: string): Order {
  const order = orderWith(id)
  const isOpen = order.user === undefined && order.bookedAt === undefined
  if (isOpen || (order.user !== undefined && order.user === user?.genId)) return order
  throw new Missing(`order ${id}`)
}
