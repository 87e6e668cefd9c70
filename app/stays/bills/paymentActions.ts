import { ask, NO_RESPONSE } from '@/core/http/ask'
import type { Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'

import type { Bid } from '../shared/bid'
import { isOfferOver } from '../status'

/** The `errorCode` for a bid that can no longer be paid. */
export const OFFER_OVER = 'offerOver'

/**
 * Returns the bid if it is paid, and otherwise a failure. If the failure has no `errorCode`, the payment may still
 * arrive.
 */
export const requestCheckBooking =
  (bidGenId: string): AppThunk<Promise<Result<Bid>>> =>
  async dispatch => {
    const result = await dispatch(ask<Bid | undefined>('user', 'bids/checkBooking', { bidGenId }))
    if (result.status === 'failed' && result.errorCode === NO_RESPONSE)
      return { ...result, reason: i18n.t('alert.errorOccurred.checkConnection') }
    if (result.status === 'failed') return result
    const { data } = result
    if (data?.payment?.status === 'confirmed') return { status: 'success', data }
    if (data && isOfferOver(data))
      return { status: 'failed', reason: i18n.t('paymentPage.offerExp'), errorCode: OFFER_OVER }
    return { status: 'failed', reason: i18n.t('myBookings.pendingPayment') }
  }
