import { getCallerKey } from '@/account/selectors'
import { fetchPaymentTypes } from '@/checkout/shared/paymentGroups'
import { segmentOf } from '@/core/address'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { golangApi } from '@/core/httpClient'
import { toQuery, type QueryValue } from '@/core/query'
import { pickUsable, resultOf, withData, type Envelope, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'

import { offersLoad, salePaymentTypesLoad } from '../loads'
import type { BuyOffer } from '../types'

export { setPaymentType, setSelectedOfferId, updateOfferData } from '../updates'

const key = envConfig.GOLANG_API_KEY
const keysOf = (state: RootState) => ({ rumora_key: getCallerKey(state), key })

const OFFERS_ON_A_PAGE = 8

interface OfferPage {
  property?: unknown
  totalData?: number
}

/** The offers that a user has made or got, page by page. */
export const requestBuyOffer =
  (userId: string, page: number, isFirstLoad = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const query = { ...keysOf(getState()), userId, page }
    const load = offersLoad.run(
      userId,
      async signal => {
        const reply = await golangApi.get<Envelope<OfferPage | undefined>>('property/offer/list', query, { signal })
        return withData(resultOf(reply), ({ property, totalData = 0 }: OfferPage = {}) => ({
          buyOffer: pickUsable<BuyOffer>(property, ({ _id }) => Boolean(_id)),
          totalBuyOfferPage: Math.ceil(totalData / OFFERS_ON_A_PAGE),
        }))
      },
      isFirstLoad ? 1 : page,
    )
    await dispatch(load)
  }

export const requestChangeStatus =
  (_id: string, status: string): AppThunk<Promise<Result<unknown>>> =>
  async (_, getState) =>
    resultOf(await golangApi.post<Envelope<unknown>>('property/offer/update', { ...keysOf(getState()), _id, status }))

export const getOfferDetail =
  (id: string): AppThunk<Promise<Result<BuyOffer>>> =>
  async (_, getState) => {
    const name = segmentOf(id)
    if (!name) return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }
    return resultOf(await golangApi.get<Envelope<BuyOffer>>(`property/offer/get/${name}`, keysOf(getState())))
  }

export const insertOffer = async (offer: object): Promise<Result<unknown>> =>
  resultOf(await golangApi.post<Envelope<unknown>>('property/offer/insert', { key, ...offer }))

export const generateTransactionNumber = async (): Promise<Result<unknown>> =>
  resultOf(await golangApi.get<Envelope<unknown>>('property/generateTransactionNumber', { key }))

/** Keeps the picture of a receipt on the second backend. */
export async function uploadData({ type, base64 }: { type?: string; base64?: string }): Promise<Result<unknown>> {
  if (!type || !base64) return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }
  const picture = { key, base64_file: `data:${type};base64,${base64}`, type: 'property/payment' }
  return resultOf(await golangApi.post<Envelope<unknown>>('upload', picture))
}

export const requestPaymentTypes =
  (params: Record<string, QueryValue>): AppThunk<Promise<void>> =>
  async dispatch =>
    void (await dispatch(salePaymentTypesLoad.run(toQuery(params), signal => fetchPaymentTypes(params, signal))))
