import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { isLost, NO_USER } from '@/core/http/ask'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { calculateStatus, isOfferOver } from '@/stays/selectors'
import type { Bid } from '@/stays/shared/bid'

import { cardTransactionOf, hasPaid, Veritrans } from '../cardGateway'
import { bookingIdOf } from '../selectors'
import { askForBid, requestBidForBookNow } from './readBid'

/** Where an order stands. `leadOn` opens the screen that follows from it. */
export type OrderStanding =
  /** The order is not paid yet, and the guest can pay it. */
  | { at: 'payable'; bid?: Bid }
  /** The guest's card may have been charged, but the backend has not confirmed the payment yet. */
  | { at: 'maybePaid'; bid: Bid }
  /** The order must not be paid again: it is booked or paid, or the guest has reported a transfer. */
  | { at: 'paid'; bid: Bid }
  /** The order was rejected, has expired or does not exist. */
  | { at: 'over'; bid?: Bid }
  /** No response says where the order stands. The `errorCode` is `NO_USER` if the guest may have to sign in first. */
  | { at: 'unknown'; reason: string; errorCode?: string }

/** Where a loaded order stands. An order whose time to pay has passed is over, even if a payment is still under way. */
export function standingOf(bid: Bid): Extract<OrderStanding, { at: 'payable' | 'paid' | 'over' }> {
  if (bookingIdOf(bid) || bid.payment?.status === 'confirmed' || bid.status === 'needConf') return { at: 'paid', bid }
  const { value } = calculateStatus(bid.status, bid.winner, bid.timeRemaining)
  return value === 'rejected' || value === 'expired' ? { at: 'over', bid } : { at: 'payable', bid }
}

/**
 * Where a loaded order stands before the guest pays it. The gateway knows earlier than the backend whether a card was
 * charged.
 */
export async function standingAtGateway(bid: Bid): Promise<OrderStanding> {
  const order = standingOf(bid)
  const transactionId = cardTransactionOf(bid)
  if (order.at === 'paid' || !transactionId) return order
  const card = await Veritrans.checkStatus(transactionId)
  if (!card) return { at: 'unknown', reason: DEFAULT_ERROR_MESSAGE }
  return hasPaid(card) ? { at: 'maybePaid', bid } : order
}

/** Loads an order into the store before the guest pays it, and returns where it stands. */
export const readStanding =
  (bidGenId: string): AppThunk<Promise<OrderStanding>> =>
  async (dispatch, getState) => {
    const reading = await dispatch(requestBidForBookNow(bidGenId, true))
    const bid = reading.status === 'success' ? reading.data : undefined
    const { userReducer, paymentReducer } = getState()
    // The order may belong to a user who has to sign in first.
    if (!bid && !userReducer.isLoggedIn && !isLost(reading))
      return { at: 'unknown', reason: i18n.t('login.needLogin'), errorCode: NO_USER }
    if (reading.status === 'failed') return { at: 'unknown', reason: reading.reason }
    if (!bid) return { at: 'over', bid: paymentReducer.bid?.genId === bidGenId ? paymentReducer.bid : undefined }
    return standingAtGateway(bid)
  }

/**
 * Returns where an order stands while the guest pays it. It is paid once the money has arrived. A payment that is under
 * way may still arrive after the deadline, so the order then stays payable.
 */
export const requestCheckBooking =
  (bidGenId: string): AppThunk<Promise<Exclude<OrderStanding, { at: 'maybePaid' }>>> =>
  async dispatch => {
    const reading = await dispatch(askForBid('user', 'bids/checkBooking', { bidGenId }))
    if (reading.status === 'failed') return { at: 'unknown', reason: reading.reason }
    const { data: bid } = reading
    if (bid?.payment?.status === 'confirmed') return { at: 'paid', bid }
    return !bid || isOfferOver(bid) ? { at: 'over', bid } : { at: 'payable' }
  }
