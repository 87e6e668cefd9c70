import { createAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/state/actionTypes'
import { segmentOf } from '@/core/address'
import { envConfig } from '@/core/environment'
import { kweApi } from '@/core/httpClient'
import { toQuery, type QueryValue } from '@/core/query'
import type { AppThunk } from '@/core/state/redux'
import { listOf, resultOf, withData, type Envelope } from '@/core/result'

import { banksLoad } from './loads'
import type { Bank } from './types'

export const requestBanks =
  (params: Record<string, QueryValue>): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(
      banksLoad.run(toQuery(params), async signal => {
        const reply = await kweApi.get('banks', { key: envConfig.API_KEY, ...params }, { signal })
        return withData(listOf<Bank>(reply), banks => ({ banks }))
      }),
    )
  }

type DocumentAddresses = { globalVar: Record<string, string> }

export const requestTermsSuccess = createAction<DocumentAddresses>(actionTypes.REQUEST_TERMS_AND_CONDITIONS_PDF_SUCCESS)

/** Asks where a terms document lies. */
export const requestTermsAndConditionsPDF =
  (code: string): AppThunk<Promise<null>> =>
  async (dispatch, getState) => {
    const path = `globalVariables/getbyCode/${segmentOf(code) ?? ''}`
    const result = resultOf(await kweApi.get<Envelope<{ pdfUrl?: string }>>(path, { key: envConfig.API_KEY }))
    const { globalVar } = getState().paymentReducer
    const pdfUrl = result.status === 'success' ? result.data?.pdfUrl : undefined
    dispatch(requestTermsSuccess({ globalVar: pdfUrl ? { ...globalVar, [code]: pdfUrl } : globalVar }))
    return null
  }
