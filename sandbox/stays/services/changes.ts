import type { Day } from '@/core/time/day'

import { day } from '../../core/clock'
import { findOne } from '../../core/collection'
import { idOf } from '../../core/id'
import { localised } from '../../core/language'
import { Refused } from '../../core/route'
import { propertyWithId } from '../../property/records'
import { orders } from '../records'
import type { Order } from '../types'
import { deliveryOf, freeSlots, spendPoints, visitsOf, visitsPrice, type VisitKind, type VisitRequest } from './care'
import { packagePrice } from './prices'
import { charges, services } from './records'
import { inStayReply } from './replies'
import type { Care, Charge, MiteRoom, Purchase, Service } from './types'

/** Returns the stay with this reservation. Throws if it has no services. */
export function stayWith(reservation: string): Order & { care: Care } {
  const order = findOne(orders, { reservation })
  if (!order.care) throw new Refused('This stay has no services')
  return order as Order & { care: Care }
}

/**
 * Returns the services that can be ordered during the stay with this reservation. Without a reservation, the current
 * stay in the property is used.
 */
export function offeredDuring(property: string, reservation?: string) {
  const isRunning = ({ checkin, checkout }: Order) => checkin <= day(0) && day(0) <= checkout
  const stay = reservation
    ? stayWith(reservation)
    : orders.find(order => order.property === property && order.care && isRunning(order))
  const { services: codes } = propertyWithId(property)
  return stay ? services.filter(({ code }) => codes.includes(code)).map(service => inStayReply(service, stay)) : []
}

/** Returns the times at which the staff can still visit a property on a day. */
export function slotsOn(day: Day, kind: VisitKind, property: string) {
  const cares = orders.filter(order => order.property === property).flatMap(({ care = [] }) => care)
  return freeSlots(
    day,
    cares.flatMap(care => visitsOf(care, kind)),
  )
}

/** Books a visit and deducts its points. */
export function requestVisit({ care, property }: Order & { care: Care }, request: VisitRequest) {
  const { kind, day, time, roomType } = request
  if (!slotsOn(day, kind, property).includes(time))
    throw new Refused(localised('This time is taken', 'Waktu ini sudah terisi'))
  if (!spendPoints(care, request))
    throw new Refused(localised('You have no visits left', 'Poin kunjungan Anda sudah habis'))
  visitsOf(care, kind).push({ scheduleDate: day, scheduleTime: time, status: 'Scheduled', roomType, photos: 0 })
}

interface PurchaseRequest {
  /** The id of the service or of one of its packages. */
  pmsItemId: string
  quantity: number
  roomType?: MiteRoom
}

/** Orders visits or a package. The guest gets them when the returned charge is paid. */
export function buyService(order: Order, { pmsItemId, quantity, roomType }: PurchaseRequest): Charge {
  const isMeant = ({ subItem = [], ...service }: Service) =>
    service.pmsItemId === pmsItemId || subItem.some(({ _id }) => _id === pmsItemId)
  const service = services.find(isMeant)
  if (!service) throw new Refused('There is no such service')
  deliveryOf(service.code)
  const chosen = service.subItem?.find(({ _id }) => _id === pmsItemId)
  const rest = { checkin: day(0), checkout: order.checkout }
  const charge: Charge = {
    _id: idOf('charges', `purchase ${charges.length}`),
    order: order.genId,
    kind: 'purchase',
    note: chosen ? `${service.name} ${chosen.name}` : service.name,
    totalAmount: chosen ? packagePrice(chosen, rest).total : visitsPrice(service, quantity, order.stayDurationType),
    dueDate: day(0),
    paid: false,
    purchase: { service: service.code, quantity, roomType, package: chosen?._id },
  }
  charges.push(charge)
  return charge
}

export function payCharge(charge: Charge) {
  charge.paid = true
  if (charge.purchase) deliver(findOne(orders, { genId: charge.order }), charge.purchase)
}

function deliver({ care }: Order, purchase: Purchase) {
  if (care) deliveryOf(purchase.service)(care, purchase, findOne(services, { code: purchase.service }).points)
}
