import { daysBetween } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'

import { paymentReply } from '../checkout/pay/replies'
import { clock, day } from '../core/clock'
import { idOf } from '../core/id'
import { networkDetailsOf } from '../hotels/networkDetails'
import { photoOf } from '../pictures/photo'
import { freesFromDeposit } from '../property/coupons'
import { depositOf, homeOf } from './home'
import { bookedHome, includesInternet, orderedHome, rentsModem } from './homeReply'
import { checkinStatus, hoursToAnswer, isAuto, statusOf } from './rules'
import type { Order } from './types'

/** Returns the fields that bids and bookings have in common. */
function sharedPart(order: Order, origin: string) {
  const { payment, parentBooking, contact, guest, stayDurationType } = order
  const { property, room } = homeOf(order)
  const isUnanswered = order.checkedIn && property.propertyManagementType === 'RPM' && !order.inventoryAnswer
  return {
    genId: order.genId,
    orderId: order.orderId,
    status: statusOf(order),
    formattedCheckinDate: order.checkin,
    formattedCheckoutDate: order.checkout,
    stayDurationType,
    isYearly: stayDurationType === 'yearly',
    numberOfNights: daysBetween(order.checkin, order.checkout),
    numberOfGuests: order.adults,
    numberOfRooms: 1,
    searchTerm: order.searchTerm,
    breakfastIncluded: room.breakfastIncluded,
    extendable: order.bookedAt !== undefined && !property.network && order.checkout >= day(0),
    parentBooking: parentBooking === undefined ? undefined : idOf('bookings', parentBooking),
    installmentData: planReply(order),
    payment: paymentReply(order, origin),
    dateExpired: payment?.dateExpired,
    timeRemaining: payment && payment.dateExpired - clock.now(),
    depositStatus: isDepositDue(order) ? 'needConf' : '',
    rpmCheckinTime: order.checkinTime,
    rpmCheckoutTime: order.checkoutTime,
    rpmRoomKey: order.doorCode,
    rpmInventoryChecked: isUnanswered ? 'pending' : (order.inventoryAnswer ?? ''),
    guestName: guest.name ?? contact.name,
    specialRequest: '',
    monthlyContractPDF: hasContract(order) ? `${origin}/files/contract-${order.orderId}.pdf` : undefined,
    bastImage: Array.from(
      { length: order.handover },
      (_, index) => photoOf(origin, 'work', `${order.genId}/handover-${index + 1}`).c_largeUrl,
    ),
    ...order.gaps,
  }
}

const hasContract = (order: Order) =>
  order.stayDurationType !== 'daily' && homeOf(order).property.businessModel !== 'MMP'

/**
 * Whether the deposit is paid together with the stay. Some homes require this, and in other homes the guest can choose.
 */
function isDepositDue(order: Order): boolean {
  const { payment } = order
  if (depositOf(order) === 0 || payment?.coupons.some(freesFromDeposit)) return false
  return homeOf(order).property.deposit?.withBooking === true || (payment !== undefined && payment.deposit > 0)
}

function planReply({ plan, payment, checkin, checkout }: Order) {
  if (!plan) return undefined
  const installments = plan.map(({ paid, amountWithFee, ...part }, index) => ({
    ...part,
    // The first part is paid at the checkout, where a discount or the fee of the payment method changes its amount.
    amountWithFee: paid && index === 0 && payment ? payment.amount : amountWithFee,
    status: paid ? 'PAID' : 'PENDING',
  }))
  return {
    installments,
    numberOfInstallment: plan.length,
    totalPrice: installments.reduce((sum, { amountWithFee }) => sum + amountWithFee, 0),
    duration: calculateStayDuration(checkin, checkout).numberOfMonths,
    formattedCheckinDate: checkin,
    formattedCheckoutDate: checkout,
  }
}

/** Returns an order as a bid. If it is booked, the bid contains the booking. */
export function bidReply(order: Order, origin: string) {
  const { property, room } = homeOf(order)
  const isBooked = order.bookedAt !== undefined
  return {
    _id: order.bidId,
    type: 'bid',
    ...sharedPart(order, origin),
    auto: isAuto(order),
    isFromBuyNow: true,
    discountable: property.discountable,
    price: order.price,
    dailyPrice: order.dailyPrice,
    maxConfirmHour: room.manualOffer ? hoursToAnswer(order, room, clock.now()) : undefined,
    minMonthReqShowing: room.minMonthReqShowing,
    selectedHotels: [orderedHome(order, origin)],
    bookingGenId: isBooked ? order.genId : undefined,
    booking: isBooked ? bookingReply(order, origin) : undefined,
  }
}

/** Returns an order as a bid for the checkout. An expired payment is left out. */
export function bidToPay(order: Order, origin: string) {
  const { payment, bookedAt, bookingId } = order
  const isLate = payment?.paidAt === undefined && payment !== undefined && payment.dateExpired <= clock.now()
  const bid = bidReply(order, origin)
  return { ...bid, booking: bookedAt === undefined ? undefined : bookingId, payment: isLate ? undefined : bid.payment }
}

export function bookingReply(order: Order, origin: string) {
  const { guest, contact } = order
  const { room, property } = homeOf(order)
  return {
    _id: order.bookingId,
    type: 'booking',
    ...sharedPart(order, origin),
    ...bookingPart(order, origin),
    hotel: bookedHome(order, origin),
    hotelRoom: {
      name: room.roomName,
      monthlyGeneratedNotes: includesInternet(order) ? [{ name: 'Internet', value: 'true' }] : [],
    },
    additionalFees: order.fees,
    is_rent_modem: rentsModem(order) ? 1 : 0,
    bidPrice: order.price,
    rpmReservationId: order.reservation ?? '',
    report: order.report,
    guestID: guest.idNumber ?? '',
    dsUser: { name: guest.name ?? contact.name, nik: guest.idNumber ?? '' },
    invoice: `${origin}/files/invoice-${order.orderId}.pdf`,
    voucherCustomer: property.network && `${origin}/files/voucher-${order.orderId}.pdf`,
  }
}

/** Returns the fields that bookings and current orders have, and that bids do not have. */
const bookingPart = (order: Order, origin: string) => ({
  rpmCheckinStatus: checkinStatus(order, day(0)),
  flagAPI: networkDetailsOf(order, origin),
  // The app only checks whether this field exists.
  claimData: order.claimed && {},
})

/**
 * Returns an order as the list of current orders shows it. `_id` is the id of the booking, or of the bid if there is no
 * booking yet.
 */
export function activeEntry(order: Order, origin: string) {
  const isBooked = order.bookedAt !== undefined
  return {
    ...bidReply(order, origin),
    ...bookingPart(order, origin),
    _id: isBooked ? order.bookingId : order.bidId,
    type: isBooked ? 'booking' : 'bid',
    bidId: isBooked ? '' : order.bidId,
    bookingId: isBooked ? order.bookingId : '',
    hotelName: homeOf(order).property.name,
    opsId: order.staff,
  }
}

export function historyEntry(order: Order, origin: string) {
  const hotel = orderedHome(order, origin)
  return {
    _id: order.bookingId,
    bidId: order.bidId,
    genId: order.genId,
    orderId: order.orderId,
    status: statusOf(order),
    formattedCheckinDate: order.checkin,
    formattedCheckoutDate: order.checkout,
    hotelName: hotel.name,
    bidPrice: order.price,
    hotel,
  }
}

/** Returns an order for the list of stays that can be extended. */
export function extendableReply(order: Order) {
  const { property, room } = homeOf(order)
  return {
    _id: order.bookingId,
    orderId: order.orderId,
    roomName: room.roomName,
    rpmRoomNumber: property.name.split(' ').at(-1),
    guestName: order.guest.name ?? order.contact.name,
    formattedCheckinDate: order.checkin,
    formattedCheckoutDate: order.checkout,
    additionalFees: order.fees.map(({ title, type, hotelAdditionalItemId }) => ({
      itemName: title,
      type,
      hotelAdditionalItemId,
    })),
  }
}

/** Returns the data for the check-in form. */
export const checkinDetail = (order: Order) => ({
  booking: {
    genId: order.genId,
    rpmCheckinTime: order.checkinTime,
    rpmCheckoutTime: order.checkoutTime,
    rpmCheckinStatus: checkinStatus(order, day(0)),
    formattedCheckinDate: order.checkin,
    stayDurationType: order.stayDurationType,
  },
  guest: { image: order.idPhoto === undefined ? undefined : { c_largeUrl: order.idPhoto } },
  deposits: order.deposits,
})
