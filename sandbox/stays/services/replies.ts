/*
 * Turns services, visits, charges and work orders into the shapes that the app reads, without
 * changing the records. Prices are worked out at the time of the reply: add-ons are priced for the
 * whole stay they are given, services ordered during a stay only from today until checkout. Visits
 * of every kind pass through `visitReply`, so their dates and photos look the same in each list.
 */
import { formatDay, minuteOf, dayOf } from '@/core/time/day'

import { day } from '../../core/clock'
import { findOne } from '../../core/collection'
import { guestLanguage } from '../../core/language'
import { photoOf } from '../../pictures/photo'
import type { Stay } from '../../property/rules'
import { translated } from '../../property/translation'
import type { StayType } from '../../property/types'
import type { Order } from '../types'
import { visitKinds, visitsOf, yearlyRate } from './care'
import { addOnPrice, packagePrice } from './prices'
import { charges, services } from './records'
import type { Care, Charge, Package, Service, Visit, WorkOrder } from './types'

/** Returns an add-on with its price for a stay. */
export function addOnReply({ subItem, description, ...service }: Service, type: StayType, stay: Stay) {
  // The outer `description` is Indonesian, while `item.description` and `description_eng` are
  // English.
  return {
    _id: service._id,
    item: { ...service.item, description: description.en },
    description: description.id,
    description_eng: description.en,
    price: service.price,
    totalPrice: addOnPrice(service, type, stay),
    isRecurring: service.recurring && type !== 'daily',
    isInstallmentPartial: false,
    // The app recognises modem rentals by this field.
    is_rent_modem: subItem && 0,
    subItem: subItem?.map(({ _id, name, ...prices }) => {
      // `details` holds the monthly and daily parts of the total. For 2 months and 10 days, the 30
      // GB package costs 2 × 180,000 + 10 × 12,000 = 480,000. A part with a count of 0 is
      // undefined.
      const { total, ...details } = packagePrice(prices, stay)
      return { _id, name, description: description.en, price: total, totalPrice: total, ...details }
    }),
  }
}

/** Returns a service that can be ordered during a stay. Packages have the price for the rest of the stay. */
export function inStayReply({ subItem, ...service }: Service, { checkout, care }: Order) {
  // Spread into the service and again into each of its packages, where the id, name, item and
  // price of the package replace these values.
  const shared = {
    pmsItemId: service.pmsItemId,
    name: service.name,
    price: service.price,
    description: service.description.en,
    generalTaskCleaningQuantity: service.points,
    monthlyGeneralTaskNotification: service.monthlyGeneralTaskNotification,
    item: service.item,
  }
  const isRented = (bought: Package) => bought._id === care?.internet
  // Once the stay has a package, only that one is listed. Services without packages keep `subItem`
  // undefined.
  const offered = subItem?.some(isRented) ? subItem.filter(isRented) : subItem
  return {
    ...shared,
    totalAC: service.code === 'ac' ? care?.ac.units.length : undefined,
    subItem: offered?.map(bought => {
      // `buyService` uses the same period, so the guest is charged the price shown here if both
      // happen on the same day. The package id is sent as `pmsItemId` because that is the field by
      // which `buyService` finds the choice.
      const { total, ...details } = packagePrice(bought, { checkin: day(0), checkout })
      return {
        ...shared,
        _id: bought._id,
        pmsItemId: bought._id,
        name: bought.name,
        item: { ...service.item, name: bought.name },
        price: total,
        is_rent_modem: isRented(bought) ? 1 : 0,
        ...details,
      }
    }),
  }
}

/** Formats "20270303" as "2027-03-03". */
const dashed = (day: string) => day.replace(/(....)(..)/, '$1-$2-')

/**
 * Photos are numbered from 1 and one minute apart: the second one ends in "-2" and was uploaded at
 * 11:31. A newly booked visit has 0 photos and gets an empty list.
 */
export function visitReply(visit: Visit, { genId }: Order, origin: string) {
  const { scheduleTime, roomType, status } = visit
  const scheduleDate = dashed(visit.scheduleDate)
  return {
    scheduleDate,
    scheduleTime,
    status,
    roomType,
    photos: Array.from({ length: visit.photos }, (_, index) => ({
      imageUrl: photoOf(origin, 'work', `${genId}/${scheduleDate}-${index + 1}`).c_largeUrl,
      uploadTime: `${scheduleDate} 11:${30 + index}`,
    })),
  }
}

/** Returns all visits of a stay, sorted by date. */
export const scheduleReply = (order: Order & { care: Care }, origin: string) =>
  visitKinds
    .flatMap(kind => {
      const { name: title, item } = findOne(services, { code: kind })
      const visits = visitsOf(order.care, kind)
      // The dashed dates sort correctly as plain text. Only the date is compared, so visits on the
      // same day stay in the order of `visitKinds`, whatever their times.
      return visits.map(visit => ({ title, type: item.generalTaskType, ...visitReply(visit, order, origin) }))
    })
    .sort((one, other) => one.scheduleDate.localeCompare(other.scheduleDate))

/** Returns the mite treatments for each size of home, with the number of treatments left and the prices. */
export const miteOffers = ({ mites }: Care, service: Service) =>
  mites.map(({ roomType, left }) => ({
    roomType,
    availableRequestCount: left,
    monthlyRate: service.price,
    yearlyRate: yearlyRate(service),
    item: {
      ...service.item,
      pmsItemId: service.pmsItemId,
      description: service.description.en,
      monthlyGeneralTaskNotification: service.monthlyGeneralTaskNotification,
    },
  }))

/**
 * `link` is the bare id of the charge, unlike `miscPayment` of a work order, which is a full
 * address.
 */
export const billReply = ({ _id, note, totalAmount, dueDate }: Charge) => ({
  _id,
  note: translated(note),
  totalAmount,
  dueDate,
  link: _id,
})

/**
 * A work order without a charge is never reported as paid, since no charge matches an undefined
 * id.
 */
export function workOrderReply({ id, wo_no, remark, wo_status, at, engineerName, charge }: WorkOrder, origin: string) {
  return {
    id,
    wo_no,
    remark: translated(remark),
    wo_status,
    action_date: at === undefined ? '-' : `${formatDay(dayOf(at), guestLanguage()).slice(0, 6)} ${timeOf(at)}`,
    engineerName: engineerName || '-',
    miscPayment: charge === undefined ? '' : `${origin}/rumora/payment/rpm/${charge}`,
    isPaid: charges.some(({ _id, paid }) => _id === charge && paid),
  }
}

/** Formats a time in Jakarta as "14:00". */
function timeOf(at: number): string {
  // 14:00 is minute 840, which gives 14 and 0. The padding turns 9 and 5 into "09:05".
  const minutes = minuteOf(at)
  return [Math.floor(minutes / 60), minutes % 60].map(part => String(part).padStart(2, '0')).join(':')
}
