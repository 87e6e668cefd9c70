import { RUMORA_USER_AGENT } from '@/core/constants'
import { askForBody, explainRefusal, isLost, pathTo } from '@/core/http/ask'
import type { Envelope, Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { withinTime } from '@/core/time/withinTime'
import { device } from '@/platform/device'

import { refusalText } from '../failures'
import { notifySignIn } from '../session/followSession'
import { identify } from '../session/identity'
import { registerPushToken } from '../session/pushTokenActions'
import { storeUser, requestLogout, whenSignedOut } from '../session/sessionActions'
import type { RegisterCoupon, UserData } from '../types'
import * as updates from '../updates'

interface SignInEnvelope extends Envelope<UserData & { attempt?: number }> {
  /** Whether the sign-in created a new account. */
  create?: boolean
  coupon?: RegisterCoupon
}

const userAgent = RUMORA_USER_AGENT
const method = 'post'

type SignInCall = (uniqueId: string) => ReturnType<typeof askForBody<SignInEnvelope>>

const loginSteps = {
  start: updates.requestLoginStart,
  success: updates.requestLoginSuccess,
  failure: updates.requestLoginFailure,
}

const steps = {
  login: loginSteps,
  /** Sign-in with Facebook or Apple. The response can contain a coupon for a new account. */
  loginWithCoupon: loginSteps,
  register: {
    start: updates.requestRegisterStart,
    success: updates.requestRegisterSuccess,
    failure: updates.requestRegisterFailure,
  },
}

/** A sign-in. In its result, `justRegister` says whether it has created a new account. */
export type SignIn = AppThunk<Promise<Result<{ justRegister: boolean }>>>

const signInBy =
  (call: SignInCall, way: keyof typeof steps = 'login'): SignIn =>
  async (dispatch, getState) => {
    const { start, success, failure } = steps[way]
    dispatch(start())
    // Waits for a running sign-out, which would otherwise remove the new session.
    await whenSignedOut()
    const result = explainRefusal(await dispatch(call(await device.getUniqueId().catch(() => ''))))
    if (result.status === 'failed') {
      dispatch(failure())
      return result
    }
    const { data: user, create, coupon } = result.data
    if (!user?._id || !user.key) {
      dispatch(failure())
      return { status: 'failed', reason: i18n.t('alert.errorOccurred.checkConnection') }
    }
    // If another user is still signed in, signs them out first, which removes their data.
    const { userData: former } = getState().userReducer
    if (former && former._id !== user._id) await dispatch(requestLogout())
    const isPasswordExists = (await dispatch(hasPassword(user))) || user.isPasswordExists
    const userData: UserData = { ...user, isPasswordExists }
    await storeUser(userData)
    const registerCoupon = way === 'login' ? undefined : coupon
    const justRegister = way === 'register' || create === true
    dispatch(success({ userData, registerCoupon, justRegister }))
    identify(userData)
    // After a registration, `fetchUserData` registers the push token.
    if (way !== 'register') dispatch(registerPushToken()).catch(() => undefined)
    dispatch(notifySignIn())
    return { status: 'success', data: { justRegister } }
  }

/** How long a sign-in waits to find out whether the user has a password, in milliseconds. */
const PASSWORD_CHECK_TIMEOUT = 5000

const hasPassword =
  ({ _id, key }: UserData): AppThunk<Promise<boolean>> =>
  async dispatch => {
    type Reply = Envelope<unknown> & { passwordExists?: boolean }
    const request = (signal: AbortSignal) =>
      dispatch(askForBody<Reply>('nobody', pathTo('users', _id), { key }, { signal }))
    const result = await withinTime(request, PASSWORD_CHECK_TIMEOUT)
    return result?.status === 'success' && result.data.passwordExists === true
  }

interface Credentials {
  email: string
  password: string
}

const logIn = ({ email, password }: Credentials, uniqueId: string) =>
  askForBody<SignInEnvelope>('nobody', 'users/login', { email, password, uniqueId, rememberMe: true }, { method })

export const requestLogin = (credentials: Credentials) =>
  signInBy(uniqueId => async dispatch => {
    const result = await dispatch(logIn(credentials, uniqueId))
    if (result.status === 'success') return result
    return { ...result, reason: refusalText(result.reason, result.refusal?.data?.attempt) }
  })

/** Signs in with the token of a Google account. */
export const requestLoginSSO = ({ jwtToken }: { jwtToken: string }) =>
  signInBy(uniqueId => {
    const headers = { Authorization: `Bearer ${jwtToken}` }
    const body = { userAgent, uniqueId, rememberMe: true, jwtToken }
    return askForBody('nobody', 'users/login', body, { method, headers })
  })

export const requestLoginWithFacebook = ({ access_token }: { access_token: string }) =>
  signInBy(
    uniqueId => askForBody('app', 'users/fbLogin', { access_token, uniqueId, userAgent }, { method }),
    'loginWithCoupon',
  )

/** Signs in with Apple's response, which is sent to the backend unchanged. */
export const requestAppleSignIn = (response: object) =>
  signInBy(
    uniqueId => askForBody('app', 'users/appleAuthVerif', { ...response, uniqueId, userAgent }, { method }),
    'loginWithCoupon',
  )

interface Registration extends Credentials {
  name: string
  /** "1" if the user wants to receive promotions by e-mail. */
  subscribe: '1' | '0'
}

export const requestRegister = ({ email, password, name, subscribe }: Registration) =>
  signInBy(
    uniqueId => async dispatch => {
      const body = { email, password, name, subscribe, userAgent, uniqueId }
      const result = await dispatch(askForBody<SignInEnvelope>('app', 'users', body, { method }))
      if (!isLost(result)) return result
      // After a lost response, the account may exist. A second registration would then fail, but a sign-in works.
      const entry = await dispatch(logIn({ email, password }, uniqueId))
      return entry.status === 'success' ? entry : result
    },
    'register',
  )
