import { fetchUserData } from '@/account/actions'
import type { AppThunk } from '@/core/state/redux'
import { report } from '@/platform/reports'
import { fetchCheckinRange } from '@/property/actions'

export const loadGuestForm = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const start = performance.now()
  if (getState().userReducer.isLoggedIn) await dispatch(fetchUserData())
  await dispatch(fetchCheckinRange(getState().paymentReducer.bid?.selectedHotels?.[0]?.hotelId))
  report('traces', 'guestInfoFullPaint', { duration: Math.round(performance.now() - start) })
}
