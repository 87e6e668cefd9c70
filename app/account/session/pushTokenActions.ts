import { OS } from '@/core/constants'
import { ask } from '@/core/http/ask'
import { setApns, setFcm } from '@/core/state/actions'
import type { AppThunk } from '@/core/state/redux'
import { getPushToken } from '@/platform/pushToken'

const addPushToken =
  (type: 'FCM' | 'APNS', token: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userData } = getState().userReducer
    const answer = await dispatch(ask('user', 'pushToken', { type, token, platform: OS }, { method: 'post' }))
    // The user may have signed out in the meantime.
    if (answer.status === 'failed' || getState().userReducer.userData?.key !== userData?.key) return
    dispatch(type === 'APNS' ? setApns({ token }) : setFcm({ token }))
  }

/** Registers the push token of this device for the signed-in user, unless the backend already has it. */
export const registerPushToken = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const token = await getPushToken()
  const { fcm, apns } = getState().persistedReducer
  if (OS === 'ios' && token.toLowerCase() !== apns) await dispatch(addPushToken('APNS', token.toLowerCase()))
  if (OS === 'android' && token !== fcm) await dispatch(addPushToken('FCM', token))
}
