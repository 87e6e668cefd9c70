import { ask, askForReply, pathTo } from '@/core/http/ask'
import { toQuery, type QueryValue } from '@/core/http/query'
import { readList, requireData, withData } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'

import { banksLoad, irisBanksLoad } from './loads'
import type { BankRecord, IrisBank } from './types'
import { requestTermsSuccess } from './updates'

/** The accounts that take a transfer. */
export const requestBanks =
  (params: Record<string, QueryValue>): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(
      banksLoad.run(toQuery(params), async signal => {
        const found = await dispatch(ask<BankRecord[] | undefined>('app', 'banks', params, { signal }))
        return withData(readList(requireData(found)), banks => ({ banks }))
      }),
    )
  }

/** The banks that support refunds. */
export const requestIrisBanks = (): AppThunk<Promise<void>> => async dispatch => {
  await dispatch(
    irisBanksLoad.run('', async signal => {
      const found = await dispatch(
        ask<IrisBank[] | undefined>('app', 'banks/iris', {}, { signal, canLackStatus: true }),
      )
      const banks = readList(requireData(found), ({ code }) => Boolean(code))
      return withData(banks, irisBanks => ({ irisBanks }))
    }),
  )
}

interface AccountCheck {
  status?: string
  reason?: string
  error_message?: string
  /** The name of the account holder. */
  data?: { account_name?: string }
}

/** Asks who holds an account. */
export const requestCheckBankAccount = (account: { accountNumber: string; bank: string }) =>
  askForReply<AccountCheck>('app', 'banks/iris/check', account)

/** Requests the address of a terms document. */
export const requestTermsAndConditionsPDF =
  (code: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const path = pathTo('globalVariables/getbyCode', code)
    const result = await dispatch(ask<{ pdfUrl?: string } | undefined>('app', path))
    const { globalVar } = getState().paymentReducer
    const pdfUrl = result.status === 'success' ? result.data?.pdfUrl : undefined
    dispatch(requestTermsSuccess({ globalVar: pdfUrl ? { ...globalVar, [code]: pdfUrl } : globalVar }))
  }
