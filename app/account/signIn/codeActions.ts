import { ask, writeThenLook } from '@/core/http/ask'
import { withData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'

import { fetchUserData } from '../session/sessionActions'
import type { UserData } from '../types'

/** How a one-time code is sent: by WhatsApp or as a text message. */
export type SendVia = 'wa' | 'sms'

/** Sends a change for the signed-in user to an endpoint whose response has no data. */
const sendChange =
  (path: string, body: object, method: 'post' | 'put' = 'post'): AppThunk<Promise<Result<null>>> =>
  async dispatch =>
    withData(await dispatch(ask('user', path, { ...body }, { method })), () => null)

/**
 * Sends a change that is confirmed by a one-time code. The code only works once, so after a failure the user's record
 * is checked for the change.
 */
const changeByCode =
  (path: string, body: object, isDone: (user: UserData) => boolean): AppThunk<Promise<Result<null>>> =>
  (dispatch, getState) => {
    const hasChanged = () => {
      const { userData } = getState().userReducer
      return userData !== null && isDone(userData)
    }
    if (hasChanged()) return dispatch(sendChange(path, body))
    return dispatch(
      writeThenLook(sendChange(path, body), async dispatch => {
        await dispatch(fetchUserData())
        return hasChanged() ? null : undefined
      }),
    )
  }

interface CodeRequest {
  /** Digits with the country code, without the plus sign. */
  phoneNumber: string
  sendVia: SendVia
  captchaToken?: string
}

/** Sends a code to a phone number. */
export const requestOTPV2 = (request: CodeRequest) => sendChange('users/requestOTPV2', request, 'put')

/** Verifies a phone number. A failure may have the error code "invalidOTP" or "expiredOTP". */
export const requestVerifyOTP = (confirmation: { otp: string; phone: string }) =>
  changeByCode('users/submitOTP', confirmation, ({ phone }) => phone === confirmation.phone)

/** Sends a code that confirms a new bank account. */
export const requestOTPBankAccount = (otpSendVia: SendVia) => sendChange('users/bankAccount/requestOTP', { otpSendVia })

interface BankAccountConfirmation {
  otp: string
  accountName: string
  accountNumber: string
  /** `accountBankSource` and this code together identify the bank. */
  accountBankCode: string
  accountBankSource: string
}

/** Adds a bank account. Fails with the same error codes as `requestVerifyOTP`. */
export const requestVerifyOTPBankAccount = (confirmation: BankAccountConfirmation) =>
  changeByCode('users/bankAccount/verifyOTP', confirmation, ({ listBankAccount = [] }) =>
    listBankAccount.some(
      ({ accountNumber, bankSource }) =>
        accountNumber === confirmation.accountNumber && bankSource === confirmation.accountBankSource,
    ),
  )

export const removeBankAccount = (accountId: string) => sendChange('users/bankAccount/delete', { accountId })
