import { createLoad } from '@/core/state/load'

import type { PromotionRecord } from './types'

export const promotionsLoad = createLoad({
  slice: 'promotionReducer',
  names: ['REQUEST_PROMOTION_START', 'REQUEST_PROMOTION_SUCCESS', 'REQUEST_PROMOTION_FAILURE'],
  data: { promotions: [] as PromotionRecord[] },
  loading: 'isLoading',
  error: 'promotionError',
})
