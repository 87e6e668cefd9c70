import type { Day } from '@/core/time/day'

import { day } from '../../core/clock'
import { idOf } from '../../core/id'
import type { Property, Room, StayType } from '../../property/types'
import { countries } from '../../search/countries'
import { placeWithId } from '../../search/records'
import type { Fee, Order } from '../../stays/types'
import { bidPrice, feesOf } from './price'

export interface StayRequest {
  checkin: Day
  checkout: Day
  stayDurationType: StayType
  user?: string
  adults?: number
  childAges?: number[]
  searchTerm?: string
  bed?: string
  /** The number of payments in the payment plan. */
  times?: number
  addOns?: Fee[]
  /** If the stay extends an earlier one, the `genId` of the earlier order. */
  parentBooking?: string
  /** The day on which the order is placed and its payment plan begins. The default is today. */
  madeOn?: Day
}

/** Creates an order with its prices. It is neither paid nor booked yet. */
export function makeOrder(genId: string, property: Property, room: Room, request: StayRequest): Order {
  const { checkin, checkout, stayDurationType, parentBooking, times, addOns = [], madeOn = day(0) } = request
  const fees = [...feesOf(room, stayDurationType, parentBooking !== undefined), ...addOns]
  const { plan, ...prices } = bidPrice(room, {
    type: stayDurationType,
    stay: { checkin, checkout },
    fees,
    times,
    today: madeOn,
  })
  return {
    genId,
    orderId: `8${genId.replace(/\D/g, '')}`,
    bidId: idOf('bids', genId),
    bookingId: idOf('bookings', genId),
    user: request.user,
    property: property._id,
    room: room.hotelRoomId,
    bed: request.bed ?? room.rate?.beds[0]?.description,
    checkin,
    checkout,
    stayDurationType,
    adults: request.adults ?? 1,
    childAges: request.childAges ?? [],
    searchTerm: request.searchTerm ?? whereabouts(property),
    ...prices,
    fees,
    plan: plan?.map((part, index) => ({ ...part, paid: false, linkId: idOf('parts', `${genId} ${index}`) })),
    parentBooking,
    host: room.manualOffer ? 'waiting' : 'none',
    contact: {},
    guest: {},
    requests: {},
    checkinTime: '',
    checkoutTime: '',
    checkedIn: false,
    doorCode: '',
    handover: 0,
    deposits: [],
  }
}

function whereabouts({ area, city }: Property): string {
  const { name, country } = placeWithId(city)
  const land = countries.find(({ _id }) => _id === country)?.name ?? ''
  return [placeWithId(area).name, name, land].join(', ')
}
