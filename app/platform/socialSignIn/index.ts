import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication'
import { openAuthSessionAsync } from 'expo-web-browser'

import { Layout } from '@/components/looks/StyleConstants'
import { makeUuid } from '@/core/uuid'

import { requestIdentity, RETURN_ADDRESS } from './request'
import type { Identity, SignInWith } from './types'

/** Opens the system's browser window, because providers refuse to sign anybody in inside a web view. */
export const signInWith: SignInWith = async provider => {
  if (provider === 'apple' && Layout.isIOS) return askApple()
  const { page, identityIn } = requestIdentity(provider, RETURN_ADDRESS)
  // On iOS the window then shares no cookies with the browser, so no session stays open at the provider.
  const options = { preferEphemeralSession: true }
  const answer = await openAuthSessionAsync(page, RETURN_ADDRESS, options).catch(() => undefined)
  if (answer?.type !== 'success') return undefined
  return identityIn(new URL(answer.url).searchParams.get('answer'), page)
}

/** Apple only sends the name at the first sign-in. */
async function askApple(): Promise<Identity | undefined> {
  const requestedScopes = [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL]
  const state = makeUuid()
  const answer = await signInAsync({ requestedScopes, state }).catch(() => undefined)
  if (answer?.state !== state) return undefined
  const { givenName: firstName, middleName, familyName: lastName } = answer.fullName ?? {}
  const user = { name: { firstName, middleName, lastName } }
  return { provider: 'apple', token: answer.identityToken ?? '', state, user }
}
