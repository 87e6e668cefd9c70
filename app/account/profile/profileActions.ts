import { ask, explainRefusal, isLost, pathTo, writeThenLook } from '@/core/http/ask'
import type { Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { device } from '@/platform/device'

import { says } from '../failures'
import { storeUser } from '../session/sessionActions'
import type { BankAccountInfo, CardInfo, ProfileFields, UserData } from '../types'
import * as updates from '../updates'

/** The backend's messages for a second change of the name and for a wrong password. They are always in Indonesian. */
const NAME_IS_FIXED =
  'Maaf, Anda sudah tidak bisa mengganti nama! Silakan menghubungi customer service kami untuk bantuan'
const WRONG_PASSWORD = 'Password lama Anda salah'

/** Merges changes into the user's record and stores it. Returns undefined if the user has signed out. */
const updateRecord =
  (key: string, changed: Partial<UserData>): AppThunk<UserData | undefined> =>
  (_, getState) => {
    const { userData } = getState().userReducer
    if (userData?.key !== key) return undefined
    const renewed = { ...userData, ...changed }
    void storeUser(renewed)
    return renewed
  }

export const requestEditProfile =
  (fields: ProfileFields): AppThunk<Promise<Result<unknown>>> =>
  async (dispatch, getState) => {
    const { userData: owner } = getState().userReducer
    if (!owner) return { status: 'failed', reason: i18n.t('alert.pleaseLogin') }
    dispatch(updates.requestEditProfileStart())
    const path = pathTo('users', owner._id)
    const result = await dispatch(
      writeThenLook(ask<Partial<UserData>>('user', path, { ...fields }, { method: 'put' }), async dispatch => {
        const record = await dispatch(ask<Partial<UserData>>('user', path))
        return record.status === 'success' && hasFields(record.data, fields) ? record.data : undefined
      }),
    )
    if (result.status === 'success') {
      const userData = dispatch(updateRecord(owner.key, result.data))
      if (userData) dispatch(updates.requestEditProfileSuccess({ userData }))
      return result
    }
    // The user may have signed out in the meantime.
    if (getState().userReducer.userData?.key === owner.key) dispatch(updates.requestEditProfileFailure())
    const isNameFixed = says(result.reason, NAME_IS_FIXED)
    return isNameFixed ? { ...result, reason: i18n.t('alert.errorMessage.cantChangeName') } : explainRefusal(result)
  }

/** Returns whether the user's record already has the values of the form. */
function hasFields({ country, city, ...record }: Partial<UserData>, { countryId, cityId, ...texts }: ProfileFields) {
  const isSame = (sent: string | undefined, held = '') => sent === undefined || sent === held
  return (
    isSame(countryId, country?._id) &&
    isSame(cityId, city?._id) &&
    Object.entries(texts).every(([name, text]) => isSame(text, record[name as keyof typeof texts]))
  )
}

/** The last password change whose response was lost, so that it is unknown whether the password has changed. */
let lostChange: NewPassword | undefined

interface NewPassword {
  /** Empty for an account without a password. */
  oldPassword: string
  password: string
  /** The user's session key. */
  key: string
}

export const requestChangePassword =
  (change: NewPassword): AppThunk<Promise<Result<unknown>>> =>
  async (dispatch, getState) => {
    const { userData: owner } = getState().userReducer
    if (!owner) return { status: 'failed', reason: i18n.t('alert.pleaseLogin') }
    dispatch(updates.requestChangePasswordStart())
    const send = (oldPassword: string) =>
      dispatch(ask('user', pathTo('users', owner._id), { ...change, oldPassword }, { method: 'put' }))
    const result = await send(change.oldPassword)
    const isWrong = result.status === 'failed' && says(result.reason, WRONG_PASSWORD)
    const isRepeated = lostChange?.key === change.key && lostChange.password === change.password
    lostChange = isLost(result) ? change : undefined
    // After a lost response, sends the new password as the old one. The backend only accepts it if the change was made.
    const isDone = (isLost(result) || (isWrong && isRepeated)) && (await send(change.password)).status === 'success'
    if (result.status === 'success' || isDone) {
      dispatch(updates.requestChangePasswordSuccess())
      return { status: 'success', data: null }
    }
    dispatch(updates.requestChangePasswordFailure())
    return isWrong ? { ...result, reason: i18n.t('alert.errorMessage.oldPassInvalid') } : explainRefusal(result)
  }

/** Requests an e-mail with a link for resetting the password. */
export const requestForgotPassword =
  ({ email }: { email: string }): AppThunk<Promise<Result<unknown>>> =>
  async dispatch => {
    dispatch(updates.requestForgotPasswordStart())
    const result = await dispatch(ask('nobody', 'users/forgotPassword', { email }, { method: 'post' }))
    const isSent = result.status === 'success'
    dispatch(isSent ? updates.requestForgotPasswordSuccess() : updates.requestForgotPasswordFailure())
    return explainRefusal(result)
  }

type SavedPayment = { ccInfo: Partial<CardInfo> } | { bankAccountInfo: BankAccountInfo }

/** Returns whether the user's record contains the card or bank account that was sent. */
function hasSaved({ ccInfo, bankAccountInfo }: Partial<UserData>, saved: SavedPayment) {
  // A card keeps its number when it is renewed, but gets another token.
  if ('ccInfo' in saved) return holds(ccInfo, saved.ccInfo, ['maskedCC', 'midtransToken'])
  return holds(bankAccountInfo, saved.bankAccountInfo, ['bank', 'accountNumber', 'accountName'])
}

const holds = <Data>(held: Partial<Data> | undefined, sent: Partial<Data>, names: (keyof Data)[]) =>
  names.every(name => (held?.[name] ?? '') === (sent[name] ?? ''))

/** Saves or removes the user's card or bank account. */
const changeSavedPayment =
  (change: keyof typeof updates.savedPaymentChanges, saved: SavedPayment): AppThunk<Promise<Result<null>>> =>
  async (dispatch, getState) => {
    const { userData: owner } = getState().userReducer
    if (!owner) return { status: 'failed', reason: i18n.t('alert.pleaseLogin') }
    const { start, success, failure } = updates.savedPaymentChanges[change]
    dispatch(start())
    const userAgent = await device.getUserAgent().catch(() => '')
    const path = pathTo('users/updateSavedPayment', owner._id)
    const result = await dispatch(
      writeThenLook(
        ask<Partial<UserData>>('user', path, { userAgent, ...saved }, { method: 'put' }),
        async dispatch => {
          const record = await dispatch(ask<Partial<UserData>>('user', pathTo('users', owner._id)))
          return record.status === 'success' && hasSaved(record.data, saved) ? record.data : undefined
        },
      ),
    )
    const userData = result.status === 'success' && dispatch(updateRecord(owner.key, result.data))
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
