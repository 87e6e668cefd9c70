import { OS } from '@/core/constants'
import type { AppThunk } from '@/core/state/redux'
import { getPushToken } from '@/platform/pushToken'
import { voiceCalls } from '@/platform/voiceCalls'

import { callCredentialStore, callTokenStore, type CallCredential, type CallToken } from './callStores'
import { takeOffDevice } from './leftDevices'

const isOfUser =
  (credential: CallCredential | null): AppThunk<boolean> =>
  (_, getState) =>
    credential !== null && credential.owner === getState().userReducer.userData?._id

/** Lets the present user call, and nobody else. Gives what they have signed in with, or null when there is nothing yet. */
export const signInCallClient = (): AppThunk<Promise<CallCredential | null>> => async dispatch => {
  const credential = await callCredentialStore.getSavedCredential().catch(() => null)
  const usable = dispatch(isOfUser(credential)) ? credential : null
  const heldId = voiceCalls.currentUserId()
  if (heldId && heldId !== usable?.userId) await voiceCalls.deauthenticate()
  if (usable) await voiceCalls.authenticate(usable)
  return usable
}

/** Signs this device in to voice calls as the present user, and nobody else. */
export const registerSendbirdCallsToken = (): AppThunk<Promise<void>> => async dispatch => {
  const credential = await dispatch(signInCallClient())
  // An iPhone is called by a push of its own kind, whose token comes with the service's kit.
  if (!credential || OS !== 'android') return
  const token: CallToken = { type: 'fcm', value: await getPushToken() }
  await callTokenStore.set(token).catch(() => undefined)
  await voiceCalls.registerPushToken(token)
  // Whoever has signed out meanwhile is called here no more.
  if (!dispatch(isOfUser(credential))) await takeOff(token, credential)
}

const takeOff = ({ type, value }: CallToken, { accessToken }: CallCredential) =>
  takeOffDevice({ accessToken, type, token: value })

/** Nobody can call this device any more. Each step is taken, whatever the one before has come to. */
export async function leaveCalls() {
  // A full storage has not taken it.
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
