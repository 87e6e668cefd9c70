import { formatDay, type Day } from '@/core/day'
import { formatExactPrice } from '@/core/money'
import type { Locale } from '@/core/texts/i18n'
import type { Currency } from '@/core/types'

import { networkOf, timesOf, viewHome } from '../bookingView'
import { calculateStatus } from '../status'
import type { ActiveEntry, BookingRecord, HistoryEntry, SaleEntry } from '../types'

const dayText = (day: Day | undefined, locale: Locale) => (day ? formatDay(day, locale) : '')

/** The booking of an entry, once there is one: what its own record lacks stands in the entry. */
function bookingOf({ booking, ...entry }: ActiveEntry): BookingRecord | undefined {
  return booking || entry.type === 'booking' ? { ...entry, ...booking } : undefined
}

/** A running booking, or a bid that may become one, as its card shows it. */
export function viewActive(entry: ActiveEntry, currency: Currency) {
  const { value: status, text: textStatus } = calculateStatus(entry.status, entry.winner, entry.timeRemaining)
  const firstPart = entry.isYearly ? entry.installmentData?.installments?.[0]?.amount : undefined
  const price = firstPart ?? entry.price ?? 0
  const hotel = viewHome(entry.selectedHotels?.[0] ?? {})
  return {
    _id: entry._id,
    bidId: entry.bidId ?? '',
    bookingId: entry.bookingId || entry.booking?._id || '',
    genId: entry.genId ?? '',
    type: entry.type ?? 'bid',
    orderId: entry.orderId,
    /** As it came, for the screens that take a bid. */
    entry,
    booking: bookingOf(entry),
    parentBooking: entry.parentBooking,
    status,
    textStatus,
    timeRemaining: Math.max(0, entry.timeRemaining ?? 0),
    deadline: entry.deadline,
    paymentType: entry.payment?.paymentType ?? '',
    hotel,
    accommodationName: entry.hotelName,
    isRPM: hotel.propertyManagementType === 'RPM',
    network: networkOf(entry),
    formattedCheckinDate: entry.formattedCheckinDate,
    formattedCheckoutDate: entry.formattedCheckoutDate,
    ...timesOf(entry),
    isYearly: entry.isYearly,
    monthlyContractPDF: entry.monthlyContractPDF,
    price,
    convertedPrice: formatExactPrice(price, currency),
    isExtendBookingNoSign: false,
    extendable: entry.extendable,
    opsId: entry.opsId,
  }
}

/** A home that is paid off, with the next payment. */
export function viewSale(sale: SaleEntry, currency: Currency, locale: Locale) {
  const due = sale.installmentSaleItems?.find(({ status }) => status?.toUpperCase() === 'NEEDPAYMENT')
  return {
    ...sale,
    bookingId: sale._id,
    type: 'cicilan' as const,
    formattedRentPrice: formatExactPrice(sale.rentPrice, currency),
    installmentDueDate: due
      ? { amount: formatExactPrice(due.customerRate, currency), dueDate: dayText(due.dueDate, locale) }
      : null,
  }
}

/** A stay that is over. */
export function viewHistory(entry: HistoryEntry, currency: Currency, locale: Locale) {
  const { value: status, text: textStatus } = calculateStatus(entry.status, entry.winner, entry.timeRemaining)
  const { hotel = {}, bidPrice = 0, formattedCheckinDate } = entry
  return {
    _id: entry._id,
    bidId: entry.bidId,
    bookingId: entry.bookingId || entry.booking?._id || entry._id,
    genId: entry.genId,
    orderId: entry.orderId,
    status,
    textStatus,
    formattedCheckinDate,
    formattedCheckoutDate: entry.formattedCheckoutDate,
    checkin: formattedCheckinDate,
    date: dayText(formattedCheckinDate, locale),
    accommodationName: entry.hotelName,
    hotel: { ...viewHome(hotel), areaName: hotel.area?.name, hotelName: hotel.name },
    price: bidPrice,
    convertedPrice: formatExactPrice(bidPrice, currency),
  }
}
