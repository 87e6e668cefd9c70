import type { Bid } from '@/checkout/types'
import { i18n } from '@/core/texts/i18n'
import { kweApi } from '@/core/httpClient'
import { resultOf, type Envelope, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'

/** The bid as soon as its money has come; until then a failure. */
export const requestCheckBooking =
  (bidGenId: string): AppThunk<Promise<Result<Bid>>> =>
  async (_, getState) => {
    const key = getState().userReducer.userData?.key
    const result = resultOf(await kweApi.get<Envelope<Bid | undefined>>('bids/checkBooking', { key, bidGenId }))
    if (result.status === 'failed') return result
    const { data } = result
    if (data?.payment?.status === 'confirmed') return { status: 'success', data }
    return { status: 'failed', reason: i18n.t('myBookings.pendingPayment') }
  }
