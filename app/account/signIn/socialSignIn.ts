import { Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { signInWith } from '@/platform/socialSignIn'
import type { Identity, Provider } from '@/platform/socialSignIn/types'

import * as userActions from '../actions'
import type { UserState } from '../reducer'
import { verifyPhone } from './verifyPhone'

const noName = { firstName: null, middleName: null, lastName: null }

/** Apple's answer as the backend expects it, with the platform on iPhones. */
const appleAnswer = (identity: Identity) =>
  Layout.isIOS
    ? { ios: true, id_token: identity.token, user: { name: { ...noName, ...identity.user?.name } } }
    : identity

const actions: Record<Provider, (identity: Identity) => AppThunk<Promise<UserState>>> = {
  google: ({ token }) => userActions.requestLoginSSO({ jwtToken: token }),
  facebook: ({ token }) => userActions.requestLoginWithFacebook({ access_token: token }),
  apple: identity => userActions.requestAppleSignIn(appleAnswer(identity)),
}

/** Signs in through Google, Facebook or Apple. Closing their page changes nothing. */
export const signInThrough =
  (provider: Provider, onReturn: () => void): AppThunk<Promise<void>> =>
  async dispatch => {
    const identity = await signInWith(provider, onReturn)
    if (!identity) return
    if (!identity.token) {
      if (provider === 'apple' && Layout.isIOS) DropdownHolder.alert('warn', i18n.t('account.authFailed'))
      return
    }
    const { errorMessage, justRegister } = await dispatch(actions[provider](identity))
    if (errorMessage && provider === 'google') DropdownHolder.alert('warn', '', errorMessage)
    else if (errorMessage) DropdownHolder.alert('warn', errorMessage)
    else if (justRegister) void verifyPhone()
  }
