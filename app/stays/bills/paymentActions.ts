import { kweApi } from '@/core/httpClient'
import { resultOf, type Envelope, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'

import type { Bid } from '../shared/bid'
import { isOfferOver } from '../status'

/** Nobody has said whether the money has come. */
export const NO_REPLY = 'noReply'

/** There is nothing to pay for any more. */
export const OFFER_OVER = 'offerOver'

/** The bid as soon as its money has come; until then a failure, which has one of these codes when it is not just early. */
export const requestCheckBooking =
  (bidGenId: string): AppThunk<Promise<Result<Bid>>> =>
  async (_, getState) => {
    const key = getState().userReducer.userData?.key
    const reply = await kweApi.get<Envelope<Bid | undefined>>('bids/checkBooking', { key, bidGenId })
    if (!reply.data) {
      return { status: 'failed', reason: i18n.t('alert.errorOccurred.checkConnection'), errorCode: NO_REPLY }
    }
    const result = resultOf(reply)
    if (result.status === 'failed') return result
    const { data } = result
    if (data?.payment?.status === 'confirmed') return { status: 'success', data }
    if (data && isOfferOver(data))
      return { status: 'failed', reason: i18n.t('paymentPage.offerExp'), errorCode: OFFER_OVER }
    return { status: 'failed', reason: i18n.t('myBookings.pendingPayment') }
  }
