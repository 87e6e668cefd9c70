import { daysBetween } from '@/core/time/day'

import { idOf } from '../core/id'
import { translated } from '../property/translation'
import { homeOf } from '../stays/home'
import type { Order } from '../stays/types'

/** Returns the details of an order in a partner hotel, or undefined for other homes. */
export function networkDetailsOf(order: Order, origin: string) {
  const { property, room } = homeOf(order)
  const { network, checkinInstruction } = property
  const { rate } = room
  if (!network || !rate) return undefined
  const nights = daysBetween(order.checkin, order.checkout)
  const facilities = network.facilities.map(name => ({ _id: idOf('facilities', name.en), name }))
  return {
    externalSource: 'expedia',
    expediaSellPrice: room.night * nights,
    expediaPriceExcludeTax: (room.night - rate.tax) * nights,
    expediaPropertyFee: network.propertyFee,
    promotions: rate.promotions,
    expediaBeds: order.bed,
    bedMultiple: rate.beds.length > 1,
    childAges: order.childAges,
    rateAmenities: rate.amenities.map((name, index) => ({ id: String(index + 1), name: translated(name) })),
    otherFacilities: facilities,
    allFacilities: facilities,
    checkinTime: property.checkinTime,
    checkoutTime: property.checkoutTime,
    checkinMinimumAge: property.checkinMinimumAge ?? '',
    checkinInstruction: checkinInstruction.en,
    checkinInstruction_id: checkinInstruction.id,
    checkinSpecialInstruction: network.about.checkinSpecialInstruction,
    policies: network.about.policies,
    fee: network.fee,
    messageCenter: order.messageCenter && origin + order.messageCenter,
  }
}
