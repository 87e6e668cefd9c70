import { addMonths, daysBetween } from '@/core/day'

import { bookedStays } from '../bookings/records'
import { day } from '../core/clock'
import { listOf } from '../core/members'
import { route, success } from '../core/route'
import { propertyWithId } from './records'
import { networkRoomReply, roomReply } from './roomReply'
import { isFreeFor, isFreeOn } from './rules'
import type { StayType } from './types'

route('GET', 'api', 'hotels/getAvailableDates', { key: 'userOrApp' }, ({ query }) => {
  const { rooms } = propertyWithId(String(query.hotelId))
  const count = daysBetween(day(0), addMonths(day(0), 12))
  const days = Array.from({ length: count }, (_, index) => day(index))
  return success(days.filter(night => rooms.some(room => isFreeOn(night, room, bookedStays(room)))).map(Number))
})

/** The rooms that are free for a stay. Those of the hotel network also have to hold the guests. */
route('GET', 'api', 'hotels/searchMultiRoomBeta', { key: 'userOrApp' }, ({ query, origin }) => {
  const property = propertyWithId(String(query.hotelId))
  const stay = { checkin: String(query.formattedCheckinDate), checkout: String(query.formattedCheckoutDate) }
  const { parentBookingId = '' } = query
  const guests = Number(query.numberOfGuests) + listOf(query.childAges).length
  const free = property.rooms.filter(room => isFreeFor(stay, room, bookedStays(room, String(parentBookingId))))
  const roomsPrice = property.network
    ? free
        .filter(({ maxCapacity }) => guests <= maxCapacity)
        .map(room => networkRoomReply(property, room, daysBetween(stay.checkin, stay.checkout), origin))
    : free.map(room => roomReply(property, room, query.stayDurationType as StayType, stay, origin))
  return success([{ roomsPrice }])
})
