import { formatExactPrice } from '@/core/money'
import type { Locale } from '@/core/texts/i18n'
import { formatDay, type Day } from '@/core/time/day'
import type { Currency } from '@/core/types'

import { networkOf, timesOf, viewHome } from '../bookingView'
import { calculateStatus } from '../status'
import type { ActiveEntry, BookingRecord, HistoryEntry, SaleEntry } from '../types'

const dayText = (day: Day | undefined, locale: Locale) => (day ? formatDay(day, locale) : '')

/**
 * Returns the booking of a list entry, with the entry's own fields added. Undefined for a bid that is not booked yet.
 */
function bookingOf({ booking, ...entry }: ActiveEntry): BookingRecord | undefined {
  return booking || entry.type === 'booking' ? { ...entry, ...booking } : undefined
}

/** Converts a current booking, or a bid that may become one, to what its card shows. */
export function viewActive(entry: ActiveEntry) {
  const { value: status, text: textStatus } = calculateStatus(entry.status, entry.winner, entry.timeRemaining)
  return {
    _id: entry._id,
    bidId: entry.bidId ?? '',
    bookingId: entry.bookingId || entry.booking?._id || '',
    genId: entry.genId ?? '',
    type: entry.type ?? 'bid',
    booking: bookingOf(entry),
    status,
    textStatus,
    deadline: entry.deadline,
    paymentType: entry.payment?.paymentType ?? '',
    hotel: viewHome(entry.selectedHotels?.[0] ?? {}),
    network: networkOf(entry),
    formattedCheckinDate: entry.formattedCheckinDate,
    formattedCheckoutDate: entry.formattedCheckoutDate,
    ...timesOf(entry),
    extendable: entry.extendable,
    opsId: entry.opsId,
  }
}

/** Converts a home that the guest buys in instalments to what its card shows. */
export function viewSale(
  { _id, rentPrice, startDate, endDate, ...sale }: SaleEntry,
  currency: Currency,
  locale: Locale,
) {
  const due = sale.installmentSaleItems?.find(({ status }) => status?.toUpperCase() === 'NEEDPAYMENT')
  return {
    _id,
    type: 'cicilan' as const,
    startDate,
    endDate,
    formattedRentPrice: formatExactPrice(rentPrice, currency),
    installmentDueDate: due
      ? { amount: formatExactPrice(due.customerRate, currency), dueDate: dayText(due.dueDate, locale) }
      : null,
  }
}

/** Converts a past stay to what its card shows. */
export const viewHistory = (entry: HistoryEntry) => ({
  _id: entry._id,
  bookingId: entry.bookingId || entry.booking?._id || entry._id,
  genId: entry.genId,
  formattedCheckinDate: entry.formattedCheckinDate,
  formattedCheckoutDate: entry.formattedCheckoutDate,
  hotel: { ...viewHome(entry.hotel ?? {}), hotelName: entry.hotel?.name },
})
