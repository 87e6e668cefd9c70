import { Layout } from '@/components/looks/StyleConstants'
import { OS } from '@/core/constants'
import { ask } from '@/core/http/ask'
import { setApns, setFcm } from '@/core/state/actions'
import type { AppThunk } from '@/core/state/redux'
import { getPushToken } from '@/platform/pushToken'

const addPushToken =
  (type: 'FCM' | 'APNS', token: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userData } = getState().userReducer
    const result = await dispatch(ask('user', 'pushToken', { type, token, platform: OS }, { method: 'post' }))
    // The user may have signed out in the meantime.
    if (result.status === 'failed' || getState().userReducer.userData?.key !== userData?.key) return
    dispatch(type === 'APNS' ? setApns({ token }) : setFcm({ token }))
  }

/** Registers the push token of this device for the signed-in user, unless the backend already has it. */
export const registerPushToken = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const token = await getPushToken()
  const { fcm, apns } = getState().persistedReducer
  if (Layout.isIOS && token.toLowerCase() !== apns) await dispatch(addPushToken('APNS', token.toLowerCase()))
  if (!Layout.isIOS && token !== fcm) await dispatch(addPushToken('FCM', token))
}
