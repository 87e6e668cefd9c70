import { namesOf } from '@/core/state/namesOf'

export const promotionActionTypes = namesOf(
  'REQUEST_PROMOTION_START',
  'REQUEST_PROMOTION_SUCCESS',
  'REQUEST_PROMOTION_FAILURE',
  'RESET_SELECTED_PROMOTION',
  'REQUEST_SELECTED_PROMOTION_START',
  'UPDATE_SELECTED_PROMOTION',
  'UPDATE_PROMOTION_PUSH',
  'UPDATE_SPECIAL_ACCOMMODATIONS_CITIES',
  'UPDATE_SPECIAL_ACCOMMODATIONS_FILTER',
  'REQUEST_SPECIAL_ACCOMMODATIONS_START',
  'UPDATE_SPECIAL_ACCOMMODATIONS',
)

declare module '@/core/state/rootState' {
  interface ActionNames {
    promotion: keyof typeof promotionActionTypes
  }
}
