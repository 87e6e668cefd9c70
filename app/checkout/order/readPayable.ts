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

/** Whether an order has come to its end without a payment. */
export function isLapsed({ status, winner, timeRemaining }: Bid): boolean {
  const { value } = calculateStatus(status, winner, timeRemaining)
  return value === 'rejected' || value === 'expired'
}

/**
 * Reads an order before the guest pays it. Gives nothing when it is paid already and opens the stay instead, or when the
 * guest has left meanwhile.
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
    // The order of a user cannot be seen without a session.
    if (!bid && !getState().userReducer.isLoggedIn)
      return { status: 'failed', reason: i18n.t('login.needLogin'), errorCode: NO_USER }
    if (!bid) return over
    if (bookingIdOf(bid) || bid.payment?.status === 'confirmed') {
      await openStay(bid)
      return elsewhere
    }

    // The gateway knows about a card payment earlier than the backend.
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
