import { segmentOf } from '@/core/address'
import { ask, pathTo, writeThenLook } from '@/core/ask'
import { kweApi } from '@/core/httpClient'
import type { Envelope, Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'
import { i18n } from '@/core/texts/i18n'
import { device } from '@/platform/device'

import type { UserState } from '../reducer'
import { answerOf, says, tellWhomToAsk } from '../replies'
import { keepUser } from '../session/sessionActions'
import type { BankAccountInfo, CardInfo, ProfileFields, UserData } from '../types'
import * as updates from '../updates'

/** Refusals of the backend, which come in one language only. */
const NAME_IS_FIXED =
  'Maaf, Anda sudah tidak bisa mengganti nama! Silakan menghubungi customer service kami untuk bantuan'
const WRONG_PASSWORD = 'Password lama Anda salah'

/** The signed-in user's key and id; nothing for a guest. */
function signedInUser({ userReducer: { userData } }: RootState) {
  const id = segmentOf(userData?._id)
  return userData && id ? { key: userData.key, id } : undefined
}

/** Merges changes into the user's record and stores it, unless the user has signed out meanwhile. */
const renew =
  (key: string, changed: Partial<UserData>): AppThunk<UserData | undefined> =>
  (_, getState) => {
    const { userData } = getState().userReducer
    if (userData?.key !== key) return undefined
    const renewed = { ...userData, ...changed }
    void keepUser(renewed)
    return renewed
  }

/** Saves the profile and returns the user slice: its `errorMessage` is "" on success. */
export const requestEditProfile =
  (fields: ProfileFields): AppThunk<Promise<UserState>> =>
  async (dispatch, getState) => {
    const owner = signedInUser(getState())
    dispatch(updates.requestEditProfileStart())
    if (!owner) {
      dispatch(updates.requestEditProfileFailure({ errorMessage: i18n.t('alert.pleaseLogin') }))
      return getState().userReducer
    }
    const { id, key } = owner
    const path = pathTo('users', id)
    const answer = tellWhomToAsk(
      await dispatch(
        writeThenLook(ask<Partial<UserData>>('user', path, { ...fields }, { method: 'put' }), async dispatch => {
          const record = await dispatch(ask<Partial<UserData>>('user', path))
          return record.status === 'success' && hasFields(record.data, fields) ? record.data : undefined
        }),
      ),
    )
    const userData = answer.status === 'success' && dispatch(renew(key, answer.data))
    if (userData) dispatch(updates.requestEditProfileSuccess({ userData }))
    if (answer.status === 'failed' && signedInUser(getState())?.key === key) {
      const { reason, errorCode = '' } = answer
      const errorMessage = says(reason, NAME_IS_FIXED) ? i18n.t('alert.errorMessage.cantChangeName') : reason
      dispatch(updates.requestEditProfileFailure({ errorMessage, errorCode }))
    }
    return getState().userReducer
  }

/** Whether the record already has the values that the form has sent. */
function hasFields({ country, city, ...record }: Partial<UserData>, { countryId, cityId, ...texts }: ProfileFields) {
  const isSame = (sent: string | undefined, held = '') => sent === undefined || sent === held
  return (
    isSame(countryId, country?._id) &&
    isSame(cityId, city?._id) &&
    Object.entries(texts).every(([name, text]) => isSame(text, record[name as keyof typeof texts]))
  )
}

/** The change of a password whose answer was lost: it may have taken place. */
let unanswered: NewPassword | undefined

interface NewPassword {
  /** "" for an account without one. */
  oldPassword: string
  password: string
  /** The user's session key. */
  key: string
}

/** Changes the password and returns the user slice: its `errorMessage` is "" on success. */
export const requestChangePassword =
  (change: NewPassword): AppThunk<Promise<UserState>> =>
  async (dispatch, getState) => {
    const owner = signedInUser(getState())
    dispatch(updates.requestChangePasswordStart())
    if (!owner) {
      dispatch(updates.requestChangePasswordFailure({ errorMessage: i18n.t('alert.pleaseLogin') }))
      return getState().userReducer
    }
    const send = (oldPassword: string) => kweApi.put<Envelope<unknown>>(`users/${owner.id}`, { ...change, oldPassword })
    const reply = await send(change.oldPassword)
    const answer = answerOf(reply)
    const isWrong = answer.status === 'failed' && says(answer.reason, WRONG_PASSWORD)
    const isRepeated = unanswered?.key === change.key && unanswered.password === change.password
    unanswered = reply.data ? undefined : change
    // If the lost change took place, the new password is the current one now. Each wrong try counts, so this is asked only then.
    const isDone =
      (!reply.data || (isWrong && isRepeated)) && answerOf(await send(change.password)).status === 'success'
    if (answer.status === 'success' || isDone) dispatch(updates.requestChangePasswordSuccess())
    else {
      const errorMessage = isWrong ? i18n.t('alert.errorMessage.oldPassInvalid') : answer.reason
      dispatch(updates.requestChangePasswordFailure({ errorMessage }))
    }
    return getState().userReducer
  }

/** Requests an e-mail with a link to a new password. Returns the user slice. */
export const requestForgotPassword =
  ({ email }: { email: string }): AppThunk<Promise<UserState>> =>
  async (dispatch, getState) => {
    dispatch(updates.requestForgotPasswordStart())
    const answer = answerOf(await kweApi.post<Envelope<unknown>>('users/forgotPassword', { email }))
    dispatch(
      answer.status === 'success'
        ? updates.requestForgotPasswordSuccess()
        : updates.requestForgotPasswordFailure({ errorMessage: answer.reason }),
    )
    return getState().userReducer
  }

type SavedPayment = { ccInfo: Partial<CardInfo> } | { bankAccountInfo: BankAccountInfo }

/** Whether the change is in the record: what was saved is there, what was removed is gone. */
function hasSaved({ ccInfo, bankAccountInfo }: Partial<UserData>, saved: SavedPayment) {
  // A card keeps its number when it is renewed, but gets another token.
  if ('ccInfo' in saved) return holds(ccInfo, saved.ccInfo, ['maskedCC', 'midtransToken'])
  return holds(bankAccountInfo, saved.bankAccountInfo, ['bank', 'accountNumber', 'accountName'])
}

const holds = <Data>(held: Partial<Data> | undefined, sent: Partial<Data>, names: (keyof Data)[]) =>
  names.every(name => (held?.[name] ?? '') === (sent[name] ?? ''))

/** Changes what is saved for payments; each change has one text for every failure. */
const changeSavedPayment =
  (change: keyof typeof updates.savedPaymentChanges, saved: SavedPayment): AppThunk<Promise<Result<null>>> =>
  async (dispatch, getState) => {
    const owner = signedInUser(getState())
    if (!owner) return { status: 'failed', reason: i18n.t('alert.pleaseLogin') }
    const { start, success, failure } = updates.savedPaymentChanges[change]
    dispatch(start())
    const userAgent = await device.getUserAgent().catch(() => '')
    const path = pathTo('users/updateSavedPayment', owner.id)
    const answer = await dispatch(
      writeThenLook(
        ask<Partial<UserData>>('user', path, { userAgent, ...saved }, { method: 'put' }),
        async dispatch => {
          const record = await dispatch(ask<Partial<UserData>>('user', pathTo('users', owner.id)))
          return record.status === 'success' && hasSaved(record.data, saved) ? record.data : undefined
        },
      ),
    )
    const userData = answer.status === 'success' && dispatch(renew(owner.key, answer.data))
    dispatch(userData ? success({ userData }) : failure())
    return userData ? { status: 'success', data: null } : { status: 'failed', reason: i18n.t(`alert.failed.${change}`) }
  }

const noSavedCard: CardInfo = {
  xenditToken: '',
  maskedCC: '',
  midtransToken: '',
  midtransTokenEx: '',
  cardHolderName: '',
  cardEx: '',
}

export const requestSaveCard = (card: Partial<CardInfo>) => changeSavedPayment('saveCard', { ccInfo: card })
export const removeSavedCard = () => changeSavedPayment('removeCard', { ccInfo: noSavedCard })
export const requestSaveBankAccount = (account: BankAccountInfo) =>
  changeSavedPayment('saveAccount', { bankAccountInfo: account })
export const removeSavedBankAccount = () =>
  changeSavedPayment('removeAccount', { bankAccountInfo: { accountName: '', accountNumber: '', bank: '' } })
