import { createAction } from '@reduxjs/toolkit'

import { BASE_RATING_REQUEST, STORAGE_KEY } from '@/core/constants'
import type { AppThunk } from '@/core/state/redux'
import { storage } from '@/core/storage'
import { clock } from '@/core/time/clock'
import { addDays } from '@/core/time/day'
import { openAppStore } from '@/platform/appStore'

import { ratingActionTypes } from '../actionTypes'
import type { RatingState } from './ratingReducer'

export const updateRating = createAction<Partial<RatingState>>(ratingActionTypes.UPDATE_RATING)
export const updateIsRatingDone = createAction<{ isRatingDone: boolean }>(ratingActionTypes.UPDATE_IS_RATING_DONE)
export const resetRating = createAction(ratingActionTypes.RESET_RATING)

const nextDay = () => addDays(clock.today(), BASE_RATING_REQUEST)

/** Schedules the rating question for a few days after the sign-in. */
export const initRating = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { isRatingDone } = getState().ratingReducer
  const nextRequest = nextDay()
  await storage
    .setBool(STORAGE_KEY.RATING_IS_DONE, isRatingDone)
    .then(() => storage.setInt(STORAGE_KEY.RATING_NEXT_REQUEST, Number(nextRequest)))
    .catch(() => undefined)
  dispatch(updateRating({ isRatingDone, nextRequest }))
}

/** Opens the app store, where the user can rate the app. Afterwards, the app never asks again. */
export const acceptRating = (): AppThunk<Promise<void>> => async dispatch => {
  await storage.setBool(STORAGE_KEY.RATING_IS_DONE, true).catch(() => undefined)
  dispatch(updateIsRatingDone({ isRatingDone: true }))
  await openAppStore().catch(() => undefined)
}

/** Postpones the rating question by a few days. */
export const skipRating = (): AppThunk<Promise<void>> => async dispatch => {
  const nextRequest = nextDay()
  await storage.setInt(STORAGE_KEY.RATING_NEXT_REQUEST, Number(nextRequest)).catch(() => undefined)
  dispatch(updateRating({ nextRequest }))
}

/** Removes the date of the rating question when the user signs out. */
export const clearRating = (): AppThunk<Promise<void>> => async dispatch => {
  try {
    await storage.removeItem(STORAGE_KEY.RATING_IS_DONE)
    await storage.removeItem(STORAGE_KEY.RATING_NEXT_REQUEST)
    dispatch(resetRating())
  } catch {
    // The date stays in the Redux store if it cannot be removed from the device's storage.
  }
}
