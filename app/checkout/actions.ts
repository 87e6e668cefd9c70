import { createAction } from '@reduxjs/toolkit'

import { actionTypes } from '@/core/state/actionTypes'
import { segmentOf } from '@/core/address'
import { envConfig } from '@/core/environment'
import { kweApi } from '@/core/httpClient'
import type { QueryValue } from '@/core/query'
import type { AppThunk } from '@/core/state/redux'
import { resultOf, type Envelope } from '@/core/result'

import type { Bank } from './types'

export const requestBanksStart = createAction(actionTypes.REQUEST_BANKS_START)
export const requestBanksSuccess = createAction<{ banks: Bank[] }>(actionTypes.REQUEST_BANKS_SUCCESS)
export const requestBanksFailure = createAction(actionTypes.REQUEST_BANKS_FAILURE)

/** The banks that take a transfer. */
export const requestBanks =
  (params: Record<string, QueryValue>): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch(requestBanksStart())
    const result = resultOf(await kweApi.get<Envelope<Bank[]>>('banks', { key: envConfig.API_KEY, ...params }))
    dispatch(result.status === 'success' ? requestBanksSuccess({ banks: result.data }) : requestBanksFailure())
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
