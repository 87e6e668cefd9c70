import { createAction } from '@reduxjs/toolkit'

import { promotionActionTypes } from './actionTypes'
import type { PromotionCityOption, PromotionPush, SpecialAccommodationsFilter } from './types'

export const updatePromotionPush = createAction<{ promotionPush: PromotionPush | null }>(
  promotionActionTypes.UPDATE_PROMOTION_PUSH,
)

export const resetSelectedPromotion = createAction(promotionActionTypes.RESET_SELECTED_PROMOTION)

export const doUpdateSpecialAccommodationsCities = createAction<PromotionCityOption[]>(
  promotionActionTypes.UPDATE_SPECIAL_ACCOMMODATIONS_CITIES,
)

/** Sets the filter and empties the list of homes, so that it loads again from the first page. */
export const doUpdateSpecialAccommodationsFilter = createAction<SpecialAccommodationsFilter>(
  promotionActionTypes.UPDATE_SPECIAL_ACCOMMODATIONS_FILTER,
)
