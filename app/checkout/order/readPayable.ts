import { NO_USER } from '@/core/http/ask'
import type { Result } from '@/core/http/result'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { OFFER_OVER } from '@/stays/actions'
import { calculateStatus } from '@/stays/selectors'
import type { Bid } from '@/stays/shared/bid'

import { requestBidForBookNow } from '../bid/bidActions'
import { cardTransactionOf, hasPaid, Veritrans } from '../pay/cards/gateway'
import { openStay } from '../pay/paidStay'
import { bookingIdOf } from '../selectors'

/** Whether an order was rejected or has expired, so that it can no longer be paid. */
export function isLapsed({ status, winner, timeRemaining }: Bid): boolean {
  const { value } = calculateStatus(status, winner, timeRemaining)
  return value === 'rejected' || value === 'expired'
}

/** Whether an order must not be paid again: it is booked or paid, or the guest has reported a transfer. */
export const isSettled = (bid: Bid): boolean =>
  Boolean(bookingIdOf(bid)) || bid.payment?.status === 'confirmed' || bid.status === 'needConf'

/**
 * Loads an order before the guest pays it. If the order is already paid, the stay opens and `data` is undefined. `data`
 * is also undefined if `isWanted` returns false, because the guest has left the screen.
 */
export const readPayable =
  (bidGenId: string, isWanted: () => boolean): AppThunk<Promise<Result<Bid | undefined>>> =>
  async (dispatch, getState) => {
    const elsewhere = { status: 'success', data: undefined } as const
    const unknown = { status: 'failed', reason: i18n.t('alert.errorOccurred.checkConnection') } as const
    const over = { status: 'failed', reason: i18n.t('paymentPage.offerExp'), errorCode: OFFER_OVER } as const

    const reading = await dispatch(requestBidForBookNow(bidGenId, true))
    if (!isWanted()) return elsewhere
    if (reading.status === 'failed') return reading
    const { data: bid } = reading
    // The order may belong to a user who has to sign in first.
    if (!bid && !getState().userReducer.isLoggedIn)
      return { status: 'failed', reason: i18n.t('login.needLogin'), errorCode: NO_USER }
    if (!bid) return over
    if (isSettled(bid)) {
      await openStay(bid)
      return elsewhere
    }

    // The gateway knows earlier than the backend whether a card was charged.
    const transactionId = cardTransactionOf(bid)
    const card = transactionId && (await Veritrans.checkStatus(transactionId))
    if (!isWanted()) return elsewhere
    if (transactionId && !card) return unknown
    if (card && hasPaid(card)) {
      await NavigationService.waitFor('navigate')
      NavigationService.navigate('veritransWebView', { title: `#${bid.orderId}`, bidGenId })
      return elsewhere
    }
    return isLapsed(bid) ? over : reading
  }
