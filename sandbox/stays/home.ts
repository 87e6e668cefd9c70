import { depositFor } from '../checkout/unit/deposit'
import { propertyWithId } from '../property/records'
import type { Property, Room } from '../property/types'
import type { Order } from './types'

export function homeOf(order: Pick<Order, 'property' | 'room'>): { property: Property; room: Room } {
  const property = propertyWithId(order.property)
  const room = property.rooms.find(({ hotelRoomId }) => hotelRoomId === order.room)
  if (!room) throw new Error(`No room ${order.room} in ${property.genId}`)
  return { property, room }
}

/** Returns the deposit for an order. Extensions have none, because the deposit of the first stay covers them. */
export function depositOf(order: Order): number {
  if (order.parentBooking !== undefined) return 0
  const { property, room } = homeOf(order)
  return depositFor(property, room, order.stayDurationType, order)
}
