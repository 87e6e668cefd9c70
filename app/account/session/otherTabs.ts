import { STORAGE_KEY } from '@/core/constants'
import type { AppThunk } from '@/core/state/redux'
import { onKeptElsewhere, secureStorage } from '@/core/storage'
import { scriptUpdates } from '@/platform/scriptUpdates'

import type { UserData } from '../types'
import { updateUserReducer } from '../updates'
import { notifySignIn } from './followSession'
import { fetchUserData, loadUserData } from './sessionActions'

/** Applies a sign-in or sign-out in another browser tab to this tab, because all tabs share one session. */
export const followOtherTabs = (): AppThunk<() => void> => dispatch =>
  onKeptElsewhere(STORAGE_KEY.USER_DATA, () => void dispatch(takeStoredSession()).catch(() => undefined))

const takeStoredSession = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const stored = await secureStorage.getMap<UserData>(STORAGE_KEY.USER_DATA)
  const { userData } = getState().userReducer
  if (userData && stored?._id === userData._id) {
    dispatch(updateUserReducer({ userData: { ...userData, ...stored } }))
  } else if (userData) {
    // A restart removes all data of the previous user from memory.
    await scriptUpdates.restart()
  } else if (await dispatch(loadUserData())) {
    void dispatch(fetchUserData())
    dispatch(notifySignIn())
  }
}
