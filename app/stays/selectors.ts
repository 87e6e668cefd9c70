import { weakMapMemoize } from '@reduxjs/toolkit'

import { formatExactPrice } from '@/core/money'
import { currentCurrency } from '@/core/state/currency'
import { createAppSelector } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'
import { i18n } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import type { Currency } from '@/core/types'

import { viewBooking } from './bookingView'
import { viewActive, viewHistory, viewSale } from './list/listViews'
import type { BookingKind, Deposit } from './types'

export { calculateStatus, isOfferOver } from './status'
export type BookingItem = ReturnType<typeof viewActive>
export type SaleItem = ReturnType<typeof viewSale>
export type HistoryItem = ReturnType<typeof viewHistory>
/** An entry of the list of current bookings. The `type` of a home that the guest buys in instalments is "cicilan". */
export type ActiveItem = SaleItem | BookingItem

const slice = (state: RootState) => state.bookingReducer

/** The booking whose page is open, or null. */
export const getBookingDetail = createAppSelector(
  [state => slice(state).bookingDetail, currentCurrency, clock.today, i18n.currentLocale],
  (record, currency, today) => record && viewBooking(record, currency, today),
)

// Memoized for each entry, so that rows are not redrawn when more entries load. The locale is a parameter because the
// texts depend on it.
const activeItem = weakMapMemoize((...[entry]: [...Parameters<typeof viewActive>, locale: string]) => viewActive(entry))
const saleItem = weakMapMemoize(viewSale)
const historyItem = weakMapMemoize(viewHistory)

/** The homes that the guest buys in instalments, followed by the current bookings. */
export const getActiveBooking = createAppSelector(
  [
    state => slice(state).activeBooking,
    state => slice(state).installmentSaleBooking,
    currentCurrency,
    i18n.currentLocale,
  ],
  (entries, sales, currency, locale): ActiveItem[] => [
    ...sales.map(sale => saleItem(sale, currency, locale)),
    ...entries.map(entry => activeItem(entry, locale)),
  ],
)

/** The past stays. */
export const getHistoryBooking = createAppSelector([state => slice(state).historyBooking], entries =>
  entries.map(entry => historyItem(entry)),
)

/** Whether the latest request for a list asked for a further page, instead of the first one. */
export const hasAskedForMore = (
  state: RootState,
  list: 'REQUEST_ACTIVE_BOOKING_SUCCESS' | 'REQUEST_HISTORY_BOOKING_SUCCESS',
) => (slice(state).requestedPages?.[list] ?? 1) > 1

const viewDeposits = weakMapMemoize((deposits: Deposit[], currency: Currency) =>
  deposits.map(deposit => ({
    ...deposit,
    convertedDepositAmount: deposit.amount ? formatExactPrice(deposit.amount, currency) : undefined,
  })),
)

/** Returns a key for a booking or a bid, such as "bid 65f1c0". */
export const detailSubject = (kind: BookingKind, id: string) => `${kind} ${id}`

/** Returns a key for the deposits of a booking, made of the booking's id and the type of the deposits. */
export const depositSubject = (bookingId: string, type = '') => `${bookingId} ${type}`

/** Returns the deposits of a booking, or null if they are not in the store. */
export function getBookingDeposit(state: RootState, id: string, type?: 'refund') {
  const { bookingDeposit, subjects } = slice(state)
  const isAsked = subjects?.REQUEST_DEPOSIT_BY_BOOKING_SUCCESS === depositSubject(id, type)
  return bookingDeposit && isAsked ? viewDeposits(bookingDeposit, currentCurrency(state)) : null
}

/** The home bought in instalments whose page is open, or null. */
export const getInstallmentSaleDetail = (state: RootState) => slice(state).installmentSaleDetail
