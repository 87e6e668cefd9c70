import { segmentOf } from '@/core/address'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { kweApi } from '@/core/httpClient'
import { toQuery, type QueryValue } from '@/core/query'
import { listOf, pickUsable, resultOf, withData, type Envelope } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'

import { banksLoad, irisBanksLoad } from './loads'
import type { BankRecord, IrisBank } from './types'
import { requestTermsSuccess } from './updates'

const key = envConfig.API_KEY

/** The accounts that take a transfer. */
export const requestBanks =
  (params: Record<string, QueryValue>): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(
      banksLoad.run(toQuery(params), async signal => {
        const reply = await kweApi.get('banks', { key, ...params }, { signal })
        return withData(listOf<BankRecord>(reply), banks => ({ banks }))
      }),
    )
  }

/** The banks that support refunds. */
export const requestIrisBanks = (): AppThunk<Promise<void>> => async dispatch => {
  await dispatch(
    irisBanksLoad.run('', async signal => {
      const { data: reply } = await kweApi.get<Envelope<unknown>>('banks/iris', { key }, { signal })
      // This reply can lack a status: a list means success.
      if (!Array.isArray(reply?.data)) return { status: 'failed', reason: reply?.reason || DEFAULT_ERROR_MESSAGE }
      return { status: 'success', data: { irisBanks: pickUsable<IrisBank>(reply.data, ({ code }) => Boolean(code)) } }
    }),
  )
}

export interface AccountCheck {
  status?: string
  reason?: string
  error_message?: string
  /** The name of the account holder. */
  data?: { account_name?: string }
}

/** Asks who holds an account; nothing when no answer comes. */
export const requestCheckBankAccount =
  (account: { accountNumber: string; bank: string }): AppThunk<Promise<AccountCheck | undefined>> =>
  async () => {
    const { data } = await kweApi.get<AccountCheck>('banks/iris/check', { key, ...account })
    return data
  }

/** Requests the address of a terms document. */
export const requestTermsAndConditionsPDF =
  (code: string): AppThunk<Promise<null>> =>
  async (dispatch, getState) => {
    const path = `globalVariables/getbyCode/${segmentOf(code) ?? ''}`
    const result = resultOf(await kweApi.get<Envelope<{ pdfUrl?: string }>>(path, { key }))
    const { globalVar } = getState().paymentReducer
    const pdfUrl = result.status === 'success' ? result.data?.pdfUrl : undefined
    dispatch(requestTermsSuccess({ globalVar: pdfUrl ? { ...globalVar, [code]: pdfUrl } : globalVar }))
    return null
  }
