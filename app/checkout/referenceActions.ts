import { ask, askForBody, pathTo } from '@/core/http/ask'
import { toQuery, type QueryValue } from '@/core/http/query'
import { readList, requireData, withData } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'

import { banksLoad, irisBanksLoad } from './loads'
import type { BankRecord, IrisBank } from './types'
import { requestTermsSuccess } from './updates'

/** Loads Rumora's own bank accounts, to which guests transfer money. */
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

/** Loads the banks to which refunds can be sent. */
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
  /** `account_name` is the name of the account holder. */
  data?: { account_name?: string }
}

/** Looks up the holder of a bank account. */
export const requestCheckBankAccount = (account: { accountNumber: string; bank: string }) =>
  askForBody<AccountCheck>('app', 'banks/iris/check', account)

/** Loads the URL of a terms document. */
export const requestTermsAndConditionsPDF =
  (code: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const path = pathTo('globalVariables/getbyCode', code)
    const result = await dispatch(ask<{ pdfUrl?: string } | undefined>('app', path))
    const { globalVar } = getState().paymentReducer
    const pdfUrl = result.status === 'success' ? result.data?.pdfUrl : undefined
    dispatch(requestTermsSuccess({ globalVar: pdfUrl ? { ...globalVar, [code]: pdfUrl } : globalVar }))
  }
