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
export type { BookingView } from './bookingView'
export type BookingItem = ReturnType<typeof viewActive>
export type SaleItem = ReturnType<typeof viewSale>
export type HistoryItem = ReturnType<typeof viewHistory>
/** `type` tells them apart: "cicilan" is a home that the guest buys in instalments. */
export type ActiveItem = SaleItem | BookingItem

const slice = (state: RootState) => state.bookingReducer

/** The open booking, or null. */
export const getBookingDetail = createAppSelector(
  [state => slice(state).bookingDetail, currentCurrency, clock.today, i18n.currentLocale],
  (record, currency, today) => record && viewBooking(record, currency, today),
)

// Keeps each row, so that a further page does not redraw the others. Another language creates them again.
const activeItem = weakMapMemoize((...[entry]: [...Parameters<typeof viewActive>, locale: string]) => viewActive(entry))
const saleItem = weakMapMemoize(viewSale)
const historyItem = weakMapMemoize(viewHistory)

/** The homes that the guest buys in instalments, and then the current bookings. */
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

/** The stays that are over. */
export const getHistoryBooking = createAppSelector([state => slice(state).historyBooking], entries =>
  entries.map(entry => historyItem(entry)),
)

/** Whether the last load of a list was for a page after the first one. */
export const hasAskedForMore = (
  state: RootState,
  list: 'REQUEST_ACTIVE_BOOKING_SUCCESS' | 'REQUEST_HISTORY_BOOKING_SUCCESS',
) => (slice(state).askedPages?.[list] ?? 1) > 1

const viewDeposits = weakMapMemoize((deposits: Deposit[], currency: Currency) =>
  deposits.map(deposit => ({
    ...deposit,
    convertedDepositAmount: deposit.amount ? formatExactPrice(deposit.amount, currency) : undefined,
  })),
)

/** The subject under which a booking is loaded. */
export const detailSubject = (kind: BookingKind, id: string) => `${kind} ${id}`

/** The subject under which the deposits of a booking are loaded. */
export const depositSubject = (bookingId: string, type = '') => `${bookingId} ${type}`

/** The deposits of a booking; null until they were asked for with this id and type. */
export function getBookingDeposit(state: RootState, id: string, type?: 'refund') {
  const { bookingDeposit, subjects } = slice(state)
  const isAsked = subjects?.REQUEST_DEPOSIT_BY_BOOKING_SUCCESS === depositSubject(id, type)
  return bookingDeposit && isAsked ? viewDeposits(bookingDeposit, currentCurrency(state)) : null
}

/** The open home that the guest buys in instalments, or null. */
export const getInstallmentSaleDetail = (state: RootState) => slice(state).installmentSaleDetail
