import { Layout } from '@/components/looks/StyleConstants'
import type { AppThunk } from '@/core/state/redux'
import { getPushToken } from '@/platform/pushToken'
import { voiceCalls } from '@/platform/voiceCalls'

import { callCredentialStore, callTokenStore, type CallCredential, type CallToken } from './callStores'
import { takeOffDevice } from './leftDevices'

const isOfUser =
  (credential: CallCredential | null): AppThunk<boolean> =>
  (_, getState) =>
    credential !== null && credential.owner === getState().userReducer.userData?._id

/** Signs the present user in to voice calls with the stored credential. Returns null when there is none. */
export const signInCallClient = (): AppThunk<Promise<CallCredential | null>> => async dispatch => {
  const credential = await callCredentialStore.getSavedCredential().catch(() => null)
  const usable = dispatch(isOfUser(credential)) ? credential : null
  const heldId = voiceCalls.currentUserId()
  if (heldId && heldId !== usable?.userId) await voiceCalls.deauthenticate()
  if (usable) await voiceCalls.authenticate(usable)
  return usable
}

/** Signs the present user in to voice calls, and registers this device for them. */
export const registerSendbirdCallsToken = (): AppThunk<Promise<void>> => async dispatch => {
  const credential = await dispatch(signInCallClient())
  // iPhones are called through VoIP pushes, whose token the call service registers itself.
  if (!credential || Layout.isIOS) return
  const token: CallToken = { type: 'fcm', value: await getPushToken() }
  await callTokenStore.set(token).catch(() => undefined)
  await voiceCalls.registerPushToken(token)
  // The user may have signed out meanwhile.
  if (!dispatch(isOfUser(credential))) await takeOff(token, credential)
}

const takeOff = ({ type, value }: CallToken, { accessToken }: CallCredential) =>
  takeOffDevice({ accessToken, type, token: value })

/** Signs out of voice calls and forgets the credential. A step that fails does not stop the others. */
export async function leaveCalls() {
  // If the token could not be stored, it is only in memory.
  const held = callTokenStore.getToken()
  const token = (await callTokenStore.get().catch(() => null)) ?? held
  const credential = await callCredentialStore.getSavedCredential().catch(() => null)
  await Promise.allSettled([
    token && credential && takeOff(token, credential),
    voiceCalls.deauthenticate(),
    callCredentialStore.deAuthenticate(),
    callTokenStore.set(null),
  ])
}
