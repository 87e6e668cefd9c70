import { addMonths, type Day } from '@/core/day'

import { day } from '../core/clock'
import { collection } from '../core/collection'
import { idOf } from '../core/id'
import { propertyCalled } from '../property/records'
import type { Room, StayType } from '../property/types'

/** What a user has ordered, from the bid to the end of the stay. */
interface Order {
  genId: string
  bookingId: string
  /** The user's code. */
  user?: string
  /** Ids. */
  property: string
  room: string
  checkin: Day
  checkout: Day
  stayDurationType: StayType
  isBooked: boolean
}

function booked(
  genId: string,
  user: string | undefined,
  unit: string,
  checkin: Day,
  checkout: Day,
  stayDurationType: StayType = 'daily',
): Order {
  const { _id, rooms } = propertyCalled(unit)
  const room = rooms[0]?.hotelRoomId ?? ''
  return {
    genId,
    bookingId: idOf('bookings', genId),
    user,
    property: _id,
    room,
    checkin,
    checkout,
    stayDurationType,
    isBooked: true,
  }
}

export const orders = collection<Order>('orders', () => [
  booked('RMX20001', 'budi', 'MAT08B', addMonths(day(10), -1), addMonths(day(10), 2), 'monthly'),
  booked('RMX20002', 'budi', 'MAT10C', day(0), day(3)),
  booked('RMX20003', 'budi', 'MAT10C', day(-4), day(1)),
  booked('RMX20004', 'budi', 'JKT04', day(-3), day(2)),
  booked('RMX20005', 'budi', 'BAL01', day(5), day(8)),
  booked('RMX20006', 'budi', 'KNR06', day(-60), addMonths(day(-60), 12), 'yearly'),
  booked('RMX20007', 'budi', 'JKT06', day(-2), day(0)),
  booked('RMX40001', 'joko', 'MAT08B', day(-10), day(20), 'monthly'),
  booked('RMX40002', 'joko', 'MAT08B', day(-10), day(20), 'monthly'),
  booked('RMX50001', 'ayu', 'MAT10C', day(-40), day(-37)),
  booked('RMX12345', undefined, 'MAT10C', day(10), day(13)),
])

/** The stays that take up a room, but for the one that is being extended. */
export const bookedStays = ({ hotelRoomId }: Room, extended?: string) =>
  orders.filter(({ room, isBooked, bookingId }) => isBooked && room === hotelRoomId && bookingId !== extended)
