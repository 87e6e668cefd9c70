import { createAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/actionTypes'

import type { RatingState } from './ratingReducer'

export const updateRating = createAction<Partial<RatingState>>(actionTypes.UPDATE_RATING)
