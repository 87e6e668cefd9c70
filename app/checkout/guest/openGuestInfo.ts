import { fetchUserData } from '@/account/actions'
import type { AppThunk } from '@/core/state/redux'
import { report } from '@/platform/reports'
import { fetchCheckinRange } from '@/property/actions'

import { resetMonthlyContract, setDiscount } from '../updates'

/** Starts a checkout: resets the one before, and loads the data that the form needs. */
export const openGuestInfo = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const start = performance.now()
  dispatch(resetMonthlyContract())
  dispatch(setDiscount())
  if (getState().userReducer.isLoggedIn) await dispatch(fetchUserData())
  await dispatch(fetchCheckinRange())
  report('traces', 'guestInfoFullPaint', { duration: Math.round(performance.now() - start) })
}
