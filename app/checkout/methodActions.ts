import { RUMORA_USER_AGENT } from '@/core/constants'
import { ask } from '@/core/http/ask'
import { toQuery, type QueryValue } from '@/core/http/query'
import { withData } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'

import { paymentTypesLoad } from './loads'
import { methodsIn, type PaymentGroups } from './paymentGroups'
import { getOffer } from './selectors'

export const requestPaymentTypes =
  (params: Record<string, QueryValue>): AppThunk<Promise<void>> =>
  async dispatch => {
    const query = { platforms: RUMORA_USER_AGENT, ...params }
    await dispatch(
      paymentTypesLoad.run(toQuery(params), async signal => {
        const groups = await dispatch(ask<PaymentGroups>('app', 'paymentTypesDelta', query, { signal }))
        return withData(groups, found => ({ paymentTypes: methodsIn(found) }))
      }),
    )
  }

/** Loads the payment methods for the stored order. */
export const loadMethods = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  const { id: bidId, formattedCheckinDate } = getOffer(getState()).offer ?? {}
  return dispatch(requestPaymentTypes({ section: 'booking', bidId, formattedCheckinDate }))
}
