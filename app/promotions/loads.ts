import { createLoad } from '@/core/state/load'

import type { PromotedProperty, PromotionRecord } from './types'

const slice = 'promotionReducer'

export const promotionsLoad = createLoad({
  slice,
  names: ['REQUEST_PROMOTION_START', 'REQUEST_PROMOTION_SUCCESS', 'REQUEST_PROMOTION_FAILURE'],
  data: { promotions: [] as PromotionRecord[] },
  loading: 'isLoading',
  error: 'promotionError',
})

/** Loads the promotion whose page is open. Null when it does not exist. */
export const selectedPromotionLoad = createLoad({
  slice,
  names: ['REQUEST_SELECTED_PROMOTION_START', 'UPDATE_SELECTED_PROMOTION'],
  data: { selectedPromotion: null as PromotionRecord | null },
  loading: 'isLoadingSelected',
  error: 'selectedPromotionError',
})

/** Loads the homes of the open promotion that match the filter. */
export const specialAccommodationsLoad = createLoad({
  slice,
  names: ['REQUEST_SPECIAL_ACCOMMODATIONS_START', 'UPDATE_SPECIAL_ACCOMMODATIONS'],
  data: {
    specialAccommodations: [] as PromotedProperty[],
    specialAccommodationsPage: 0,
    hasMoreSpecialAccommodations: false,
  },
  loading: 'isLoadingSpecialAccommodations',
  error: 'specialAccommodationsError',
})
