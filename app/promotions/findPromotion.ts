import { RUMORA_USER_AGENT } from '@/core/constants'
import { ask, isLost } from '@/core/http/ask'
import { cleanLists, isAny, withData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'

import type { PromotionRecord } from './types'

/** Cleans the record of a promotion, so that an incomplete entry does not break its page. */
const readPromotion = (promotion: PromotionRecord) =>
  cleanLists(promotion, { howTos: isAny, tcs: isAny, promotedProperties: ({ city }) => Boolean(city) })

/** Loads the promotion with the given name in its URL. Returns null if there is none. */
export const findPromotion =
  (
    path: 'landingPages/getByUrlName' | 'landingPages/checkPromotion',
    urlName: string,
    signal?: AbortSignal,
  ): AppThunk<Promise<Result<PromotionRecord | null>>> =>
  async dispatch => {
    if (!urlName) return { status: 'success', data: null }
    const query = { urlName, platform: RUMORA_USER_AGENT }
    const result = await dispatch(ask<PromotionRecord | undefined>('app', path, query, { signal }))
    const isRefused = result.status === 'failed' && !isLost(result)
    return isRefused
      ? { status: 'success', data: null }
      : withData(result, promotion => (promotion ? readPromotion(promotion) : null))
  }
