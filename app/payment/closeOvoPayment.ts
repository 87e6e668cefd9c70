/*
 * Reads the bid anew when the guest leaves the OVO page and picks the next page from it. A booking
 * ends the choice early, so no payment error is stored for it.
 */
import { requestBidForBookNow, requestCheckoutFailure } from '@/checkout/actions'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'

import { openAnotherTry } from './anotherTry'
import { openMyBookings, openStay, paidStay } from './paidStay'

/** Whoever leaves is led to what he has paid, or to another try. */
export const closeOvoPayment =
  (bidGenId: string): AppThunk<Promise<void>> =>
  async dispatch => {
    // A failed read becomes 'unknown', which keeps it apart from an answer without a bid.
    const bid = await dispatch(requestBidForBookNow(bidGenId, true)).catch(() => 'unknown' as const)
    if (bid === 'unknown') return openMyBookings()
    if (bid?.booking) return openStay(paidStay(bid, bid.auto))
    dispatch(requestCheckoutFailure({ paymentError: i18n.t('paymentPage.alert.cancelled') }))
    return dispatch(openAnotherTry(bid))
  }
