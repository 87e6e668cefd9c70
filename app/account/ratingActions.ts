import { createAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/state/actionTypes'
import { STORAGE_KEY } from '@/core/constants'
import type { AppThunk } from '@/core/state/redux'
import { storage } from '@/core/storage'

import type { RatingState } from './ratingReducer'

export const updateRating = createAction<Partial<RatingState>>(actionTypes.UPDATE_RATING)
export const resetRating = createAction(actionTypes.RESET_RATING)

/** Forgets when the user who signs out was to be asked. */
export const clearRating = (): AppThunk<Promise<void>> => async dispatch => {
  try {
    await storage.removeItem(STORAGE_KEY.RATING_IS_DONE)
    await storage.removeItem(STORAGE_KEY.RATING_NEXT_REQUEST)
    dispatch(resetRating())
  } catch {
    // What could not be removed counts at the next start, so it counts now too.
  }
}
