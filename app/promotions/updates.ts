import { createAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/state/actionTypes'

import type { PromotionCityOption, PromotionPush, SpecialAccommodationsFilter } from './types'

export const updatePromotionPush = createAction<{ promotionPush: PromotionPush | null }>(
  actionTypes.UPDATE_PROMOTION_PUSH,
)

export const resetSelectedPromotion = createAction(actionTypes.RESET_SELECTED_PROMOTION)

export const doUpdateSpecialAccommodationsCities = createAction<PromotionCityOption[]>(
  actionTypes.UPDATE_SPECIAL_ACCOMMODATIONS_CITIES,
)

/** Empties the list, which begins with its first page again. */
export const doUpdateSpecialAccommodationsFilter = createAction<SpecialAccommodationsFilter>(
  actionTypes.UPDATE_SPECIAL_ACCOMMODATIONS_FILTER,
)
