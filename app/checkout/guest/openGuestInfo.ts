import { fetchUserData } from '@/account/actions'
import type { AppThunk } from '@/core/state/redux'
import { report } from '@/platform/reports'
import { fetchCheckinRange } from '@/property/actions'

import { resetMonthlyContract, setDiscount } from '../updates'

/** Begins a checkout: nothing is left of the one before, and all is there that the form asks by. */
export const openGuestInfo = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const start = performance.now()
  dispatch(resetMonthlyContract())
  dispatch(setDiscount())
  if (getState().userReducer.isLoggedIn) await dispatch(fetchUserData())
  await dispatch(fetchCheckinRange())
  report('traces', 'guestInfoFullPaint', { duration: Math.round(performance.now() - start) })
}
