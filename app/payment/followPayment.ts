import { requestActiveBooking, requestBookingDetail } from '@/bookings/actions'
import type { Bid } from '@/checkout/types'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { clock } from '@/core/clock'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'

import { awaitPayment, openStay, paidStay, showPaidStay } from './paidStay'

/** In milliseconds: so long the guest waits on the screen that has taken the payment. */
const PATIENCE = 60_000

/**
 * The money is on its way. After a minute the guest sees the order, and is told when the money has come, wherever he is
 * then. A screen may end the wait when it is left within that minute.
 */
export const followPayment =
  (bid: Bid, isScreenOpen: () => boolean, endsWithScreen = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { genId = '', dateExpired = clock.now() + PATIENCE } = bid
    const userId = getState().userReducer.userData?._id
    let isLate = false
    const isSignedIn = () => getState().userReducer.userData?._id === userId
    const isWanted = () => clock.now() < dateExpired && isSignedIn() && (isLate || !endsWithScreen || isScreenOpen())
    const payment = dispatch(awaitPayment(genId, isWanted))

    let timer: ReturnType<typeof setTimeout> | undefined
    const patience = new Promise<'late'>(resolve => (timer = setTimeout(resolve, PATIENCE, 'late')))
    const paid = await Promise.race([payment, patience])
    clearTimeout(timer)
    if (paid && paid !== 'late') return dispatch(showPaidStay(paid))

    isLate = isScreenOpen() || !endsWithScreen
    void payment.then(late => late && dispatch(announce(late)))
    if (isScreenOpen() && isSignedIn()) await openStay(paidStay(bid, false))
  }

const announce =
  (bid: Bid): AppThunk =>
  (dispatch, getState) => {
    void dispatch(requestActiveBooking())
    if (getState().bookingReducer.bookingDetail?._id === bid._id)
      void dispatch(requestBookingDetail(bid._id ?? '', 'bid'))
    DropdownHolder.alert('success', i18n.t('paymentPage.paySuccess'))
  }
