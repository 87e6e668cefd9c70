import { OS } from '@/core/constants'
import type { AppThunk } from '@/core/state/redux'
import { getPushToken } from '@/platform/pushToken'
import { voiceCalls } from '@/platform/voiceCalls'

import { callCredentialStore, callTokenStore } from './shared/callStores'

/** Signs this device in to voice calls as the present user, and nobody else. */
export const registerSendbirdCallsToken = (): AppThunk<Promise<void>> => async (_, getState) => {
  const { userData } = getState().userReducer
  const credential = await callCredentialStore.getSavedCredential()
  const isOfUser = credential !== null && credential.userId === `user_${userData?._id}`
  const heldId = voiceCalls.currentUserId()
  if (heldId && heldId !== credential?.userId) await voiceCalls.deauthenticate()
  if (!credential || !isOfUser) return
  await voiceCalls.authenticate(credential)
  // An iPhone is called by a push of its own kind, whose token comes with the service's kit.
  if (OS === 'android') await keepToken().catch(() => undefined)
}

const keepToken = async () => callTokenStore.set({ value: await getPushToken(), type: 'fcm' })
