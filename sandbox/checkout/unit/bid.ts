import { formatDay, minuteOf } from '@/core/time/day'

import type { User } from '../../account/records'
import { clock, day } from '../../core/clock'
import { collection, findOne } from '../../core/collection'
import { guestLanguage, localised } from '../../core/language'
import { Refused } from '../../core/route'
import { properties } from '../../property/records'
import { isFreeFor, priceOf, type Stay } from '../../property/rules'
import type { Property, Room, StayType } from '../../property/types'
import { homeOf } from '../../stays/home'
import { bookedStays, orders } from '../../stays/records'
import { addOnFees } from '../../stays/services/prices'
import { services } from '../../stays/services/records'
import type { Order } from '../../stays/types'
import { refuseSettled } from '../checkout'
import { isPayable } from '../pay/payment'
import type { BidForm } from './form'
import { makeOrder } from './order'
import { guestsOf } from './searchedGuests'

/** The bids of the last few seconds. They are kept to refuse a bid that is sent twice. */
const latestBids = collection<{ form: string; at: number }>('latestBids', () => [], 'form')

/** The time during which a repeated bid is refused, in milliseconds. */
const REPEAT_TIME = 3000

/** With this error code, the app shows the reason for a refusal. */
const WITH_REASON = 'j6vt47kg'

/** The time from which partner hotels sell no more rooms for the same night, in minutes after midnight. */
const LAST_CHECKIN = 21 * 60

/** Creates an order from a bid. Returns undefined if it is too late to book a partner hotel for tonight. */
export function placeBid(form: BidForm, user?: User): Order | undefined {
  refuseRepeated(form)
  const property = findOne(properties, { _id: form.hotelId0 })
  const stay = { checkin: form.formattedCheckinDate, checkout: form.formattedCheckoutDate }
  refuseImpossible(stay, property)
  const { parentBookingId, addOnIds = [], expediaBedConfig: bed } = form
  const type = property.network ? 'daily' : form.stayDurationType
  const room = atOfferedPrice(findOne(property.rooms, { hotelRoomId: form.hotelRoomId0 }), type, form.price)
  const fault = faultOf(room, type, stay, form)
  if (fault) throw new Refused(bidFaults[fault][guestLanguage()], property.network ? fault : WITH_REASON)
  if (property.network && stay.checkin === day(0) && minuteOf(clock.now()) >= LAST_CHECKIN) return undefined

  const offered = services.filter(({ code }) => property.addOns.includes(code))
  const order = makeOrder(nextCode(), property, room, {
    ...stay,
    ...guestsOf(form),
    user: user?.genId,
    stayDurationType: type,
    searchTerm: form.searchTerm,
    bed,
    times: form.numberOfInstallment,
    addOns: addOnFees(addOnIds, offered, type, stay),
    parentBooking: orders.find(({ bookingId }) => bookingId === parentBookingId)?.genId,
  })
  const { contactName = '', contactEmail = '', contactPhone = '', guestName = contactName } = form
  order.contact = { name: contactName, email: contactEmail, phone: contactPhone }
  order.guest = { name: guestName, email: contactEmail }
  orders.push(order)
  return order
}

/** Returns the room at the price that the guest has offered, or at its normal price if the offer is too low. */
function atOfferedPrice(room: Room, type: StayType, price: number): Room {
  const { night, lowestNight = night } = room
  return type === 'daily' && lowestNight <= price && price < night ? { ...room, night: price } : room
}

function refuseRepeated(form: BidForm) {
  const bid = JSON.stringify(form)
  const now = clock.now()
  const recent = latestBids.filter(({ at }) => now - at < REPEAT_TIME)
  if (recent.some(({ form }) => form === bid)) {
    throw new Refused(
      localised(
        'You have just sent this offer. Please wait a moment',
        'Anda baru saja mengirim penawaran ini. Mohon tunggu sebentar',
      ),
      'offer2fast',
    )
  }
  latestBids.splice(0, latestBids.length, ...recent, { form: bid, at: now })
}

/** Refuses dates in the past, dates in the wrong order, and dates after the property's last day. */
function refuseImpossible(
  { checkin, checkout }: Stay,
  { network, formattedContractEndDate: end = checkout }: Property,
) {
  const code = network ? 'rooms_unavailable' : WITH_REASON
  if (checkin < day(0))
    throw new Refused(localised('This check-in date has passed', 'Tanggal check-in ini sudah lewat'), code)
  if (checkout <= checkin)
    throw new Refused(
      localised('A stay ends after the day on which it begins', 'Tanggal check-out harus setelah tanggal check-in'),
      code,
    )
  const lastDay = formatDay(end, guestLanguage())
  const tooLate = localised(
    `This home can only be booked until ${lastDay}`,
    `Hunian ini hanya dapat dipesan hingga ${lastDay}`,
  )
  if (checkout > end) throw new Refused(tooLate, code)
}

const bidFaults = {
  rooms_unavailable: { en: 'This room is no longer available', id: 'Kamar ini sudah tidak tersedia' },
  price_mismatch: { en: 'The price of this room has changed', id: 'Harga kamar ini sudah berubah' },
}

type BidFault = keyof typeof bidFaults

function faultOf(room: Room, type: StayType, stay: Stay, form: BidForm): BidFault | undefined {
  const price = priceOf(room, type)
  const { rate } = room
  if (price === 0 || !isFreeFor(stay, room, bookedStays(room, form.parentBookingId))) return 'rooms_unavailable'
  if (rate?.fails) return rate.fails as BidFault
  const isSameRate = !rate || (rate.id === form.expediaRateId && rate.beds.some(bed => bed.token === form.expediaToken))
  return isSameRate && Math.ceil(price) === form.price ? undefined : 'price_mismatch'
}

/** Returns the code for a new order. Sample orders have lower codes. */
const nextCode = () => `RMX${60_001 + orders.filter(({ genId }) => genId.startsWith('RMX6')).length}`

/**
 * Replaces the add-ons of an order. Once a payment has begun, its amount is fixed, so the add-ons can no longer change.
 */
export function changeAddOns(order: Order, ids: string[]) {
  refuseSettled(order)
  if (isPayable(order))
    throw new Refused(localised('This order waits for its payment', 'Pesanan ini sedang menunggu pembayaran'))
  const { property, room } = homeOf(order)
  const { genId, stayDurationType: type, plan } = order
  const offered = services.filter(({ code }) => property.addOns.includes(code))
  const { fees, plan: newPlan } = makeOrder(genId, property, room, {
    ...order,
    times: plan?.length,
    addOns: addOnFees(ids, offered, type, order),
  })
  Object.assign(order, { fees, plan: newPlan })
}
