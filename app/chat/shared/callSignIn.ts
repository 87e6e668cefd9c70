import { OS } from '@/core/constants'
import type { AppThunk } from '@/core/state/redux'
import { getPushToken } from '@/platform/pushToken'
import { voiceCalls } from '@/platform/voiceCalls'

import { callCredentialStore, callTokenStore, type CallToken } from './callStores'

/** Signs this device in to voice calls as the present user, and nobody else. */
export const registerSendbirdCallsToken = (): AppThunk<Promise<void>> => async (_, getState) => {
  const credential = await callCredentialStore.getSavedCredential()
  const isOfUser = () => credential !== null && credential.owner === getState().userReducer.userData?._id
  const heldId = voiceCalls.currentUserId()
  if (heldId && heldId !== credential?.userId) await voiceCalls.deauthenticate()
  if (!credential || !isOfUser()) return
  await voiceCalls.authenticate(credential)
  // An iPhone is called by a push of its own kind, whose token comes with the service's kit.
  if (OS !== 'android') return
  const token: CallToken = { type: 'fcm', value: await getPushToken() }
  await callTokenStore.set(token)
  await voiceCalls.registerPushToken(token)
  // Whoever has signed out meanwhile is called here no more.
  if (!isOfUser()) await voiceCalls.unregisterPushToken(token, credential.accessToken)
}

/** Nobody can call this device any more. Each step is taken, whatever the one before has come to. */
export async function leaveCalls() {
  const token = await callTokenStore.get().catch(() => null)
  const credential = await callCredentialStore.getSavedCredential().catch(() => null)
  const leaving = token && credential && voiceCalls.unregisterPushToken(token, credential.accessToken)
  await Promise.allSettled([
    leaving,
    voiceCalls.deauthenticate(),
    callCredentialStore.deAuthenticate(),
    callTokenStore.remove(),
  ])
}
