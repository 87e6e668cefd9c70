import { segmentOf } from '@/core/address'
import { RUMORA_USER_AGENT } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { kweApi, type Reply } from '@/core/httpClient'
import type { Envelope } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { withinTime } from '@/core/withinTime'
import { device } from '@/platform/device'

import { initRating } from '../rating/ratingActions'
import type { UserState } from '../reducer'
import { answerOf } from '../replies'
import { tellOfSignIn } from '../session/followSession'
import { identify } from '../session/identity'
import { registerPushToken } from '../session/pushTokenActions'
import { keepUser, requestLogout, whenSignedOut } from '../session/sessionActions'
import type { RegisterCoupon, UserData } from '../types'
import * as updates from '../updates'

interface SignInEnvelope extends Envelope<UserData & { attempt?: number; key?: string }> {
  /** Whether this sign-in has created the account. */
  create?: boolean
  coupon?: RegisterCoupon
}

const userAgent = RUMORA_USER_AGENT
const key = envConfig.API_KEY

type SignInCall = (uniqueId: string) => Promise<Reply<SignInEnvelope>>

const loginSteps = {
  start: updates.requestLoginStart,
  success: updates.requestLoginSuccess,
  failure: updates.requestLoginFailure,
}

const steps = {
  login: loginSteps,
  /** Sign-in through Facebook or Apple. The first one also brings the coupon for a new account. */
  loginWithCoupon: loginSteps,
  register: {
    start: updates.requestRegisterStart,
    success: updates.requestRegisterSuccess,
    failure: updates.requestRegisterFailure,
  },
}

/** The steps that all sign-ins share. Gives the user slice, whose `errorMessage` is "" on success. */
const signInBy =
  (call: SignInCall, way: keyof typeof steps = 'login'): AppThunk<Promise<UserState>> =>
  async (dispatch, getState) => {
    const { start, success, failure } = steps[way]
    dispatch(start())
    // A sign-out that is still running would remove the new session as well.
    await whenSignedOut()
    const reply = await call(await device.getUniqueId().catch(() => ''))
    const answer = answerOf(reply)
    const { data, create, coupon } = reply.data ?? {}
    if (answer.status === 'failed') {
      const { reason: errorMessage, errorCode = '' } = answer
      const particulars =
        way === 'register' ? { errorCode, key: data?.key ?? '' } : { failedLoginAttempt: data?.attempt ?? 0 }
      dispatch(failure({ errorMessage, ...particulars }))
      return getState().userReducer
    }
    if (!answer.data?._id || !answer.data.key) {
      dispatch(failure({ errorMessage: i18n.t('alert.errorOccurred.checkConnection') }))
      return getState().userReducer
    }
    // Signing out the former user first removes all their data.
    const { userData: former } = getState().userReducer
    if (former && former._id !== answer.data._id) await dispatch(requestLogout())
    const isPasswordExists = (await hasPassword(answer.data)) || answer.data.isPasswordExists
    const userData: UserData = { ...answer.data, isPasswordExists }
    await keepUser(userData)
    void dispatch(initRating())
    const registerCoupon = way === 'login' ? undefined : coupon
    dispatch(success({ userData, registerCoupon, justRegister: way === 'register' || create }))
    identify(userData)
    // After a registration `fetchUserData` follows, which registers the token.
    if (way !== 'register') dispatch(registerPushToken()).catch(() => undefined)
    dispatch(tellOfSignIn())
    return getState().userReducer
  }

/** In milliseconds; a sign-in goes on without the answer. */
const PATIENCE = 5000

async function hasPassword({ _id, key }: UserData): Promise<boolean> {
  const path = `users/${segmentOf(_id) ?? ''}`
  type Answer = Envelope<unknown> & { passwordExists?: boolean }
  const reply = await withinTime(signal => kweApi.get<Answer>(path, { key }, { signal }), PATIENCE)
  return reply?.data?.status === 'success' && reply.data.passwordExists === true
}

interface Credentials {
  email: string
  password: string
}

const logIn = ({ email, password }: Credentials, uniqueId: string) =>
  kweApi.post<SignInEnvelope>('users/login', { email, password, uniqueId, rememberMe: true })

export const requestLogin = (credentials: Credentials) => signInBy(uniqueId => logIn(credentials, uniqueId))

const bearer = (jwtToken: string) => ({ headers: { Authorization: `Bearer ${jwtToken}` } })

/** Signs in with the token of a Google account. */
export const requestLoginSSO = ({ jwtToken }: { jwtToken: string }) =>
  signInBy(uniqueId =>
    kweApi.post('users/login', { userAgent, uniqueId, rememberMe: true, jwtToken }, bearer(jwtToken)),
  )

export const requestLoginWithFacebook = ({ access_token }: { access_token: string }) =>
  signInBy(uniqueId => kweApi.post('users/fbLogin', { access_token, uniqueId, userAgent, key }), 'loginWithCoupon')

/** Signs in with Apple's answer, which is passed on unchanged. */
export const requestAppleSignIn = (answer: object) =>
  signInBy(uniqueId => kweApi.post('users/appleAuthVerif', { ...answer, uniqueId, userAgent, key }), 'loginWithCoupon')

interface Registration extends Credentials {
  name: string
  /** Whether promotions may come by e-mail. */
  subscribe: '1' | '0'
}

export const requestRegister = ({ email, password, name, subscribe }: Registration) =>
  signInBy(async uniqueId => {
    const body = { email, password, name, subscribe, userAgent, uniqueId, key }
    const reply = await kweApi.post<SignInEnvelope>('users', body)
    if (reply.data) return reply
    // The account may have been made all the same, and could not be made a second time.
    const entry = await logIn({ email, password }, uniqueId)
    return entry.data?.status === 'success' ? entry : reply
  }, 'register')
