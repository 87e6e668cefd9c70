import { ask, pathTo, writeThenLook } from '@/core/http/ask'
import { cleanLists, isAny, readList, requireData, withData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'

import { depositLoad, saleLoad } from '../loads'
import { depositSubject } from '../selectors'
import type { BookingBill, Deposit, InstallmentSaleDetail } from '../types'

export const requestUtilitiesAndBillsData =
  (bookingId: string): AppThunk<Promise<Result<BookingBill[]>>> =>
  async dispatch =>
    readList(await dispatch(ask<BookingBill[] | undefined>('user', pathTo('bookings/bookingBill', bookingId))))

/** Loads the deposits of a booking. For a past stay, `type` is "refund". */
export const requestDepositByBookingId =
  (id: string, type?: 'refund'): AppThunk<Promise<void>> =>
  async dispatch => {
    const path = pathTo('rpm/getDepositByBookingIdForBookingDetail', id)
    const load = depositLoad.run(depositSubject(id, type), async signal => {
      const deposits = await dispatch(ask<Deposit[] | undefined>('user', path, { type }, { signal }))
      return withData(readList(deposits), bookingDeposit => ({ bookingDeposit }))
    })
    await dispatch(load)
  }

/**
 * Sets the bank account to which the deposit is refunded. The backend cannot tell which account is set, so after a
 * failure the request is simply sent again.
 */
export function setRefundAccountDepositByBookingId(choice: { bookingId: string; accountId: string }) {
  const send = ask<unknown>('user', 'users/bankAccount/setBankToBooking', choice, { method: 'post' })
  return writeThenLook<unknown>(send, async dispatch => {
    const { status } = await dispatch(send)
    return status === 'success' ? status : undefined
  })
}

export const requestInstallmentSaleDetail =
  (id: string): AppThunk<Promise<void>> =>
  async dispatch => {
    const load = saleLoad.run(id, async signal => {
      const path = pathTo('installmentSales', id)
      const sale = await dispatch(ask<InstallmentSaleDetail | undefined>('user', path, {}, { signal }))
      const known = requireData(withData(sale, record => (record?._id ? record : undefined)))
      return withData(known, record => ({ installmentSaleDetail: cleanLists(record, { installments: isAny }) }))
    })
    await dispatch(load)
  }
