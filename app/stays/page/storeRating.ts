import { setReviewStore } from '@/core/state/actions'
import type { AppThunk } from '@/core/state/redux'
import { rateInStore } from '@/platform/appStore'

/** Asks for a rating in the app's store, and stores the date. */
export const askForStoreRating = (): AppThunk<Promise<void>> => async dispatch => {
  if (await rateInStore()) await dispatch(setReviewStore())
}
