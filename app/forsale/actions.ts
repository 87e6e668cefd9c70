import { getCallerKey } from '@/account/selectors'
import { segmentOf } from '@/core/address'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { golangApi } from '@/core/httpClient'
import { pickUsable, type Envelope } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'
import { firebase } from '@/platform/firebase'

import { saleHomeLoad } from './loads'
import { reloadSaleResults } from './resultFetch'
import type { AppliedSaleFilter, BuySellProperty, BuySellSearchParams, KPRBank } from './types'
import * as updates from './updates'

export { fetchAccommodationList, reloadSaleResults, resetAccommodationList } from './resultFetch'
export { applyFilter, updateSearchId, updateSelectedAccommodation } from './updates'

/** Changes parts of the last search, but not the list of results. */
export const doUpdateSearch =
  (params: Partial<BuySellSearchParams>): AppThunk =>
  (dispatch, getState) =>
    dispatch(updates.updateSearch({ ...getState().buySellReducer.search, ...params }))

/** Changes parts of the search whose results are listed. */
export const doUpdateSearchList =
  (params: Partial<BuySellSearchParams>, isSubmitted = false): AppThunk =>
  (dispatch, getState) => {
    const { search, searchList } = getState().buySellReducer
    const next = { ...search, ...params }
    // A new destination resets the price range.
    if (JSON.stringify(next.location) !== JSON.stringify(searchList.location)) dispatch(updates.resetPrice())
    dispatch(updates.updateSearchList(next))
    dispatch(updates.updateSearch(next))
    if (isSubmitted) logSubmit(next)
  }

function logSubmit({ location, ...search }: BuySellSearchParams) {
  firebase.analytics().logEvent('buy_sell_search_submit', {
    location: location?.name,
    category: location?.category,
    sellType: search.selectedSellTypes.join(','),
    unitType: search.selectedUnitTypes.join(','),
    propertyType: search.selectedPropertyTypes.join(','),
    selectedPriceType: search.selectedPriceTypes.join(','),
  })
}

/** Applies a filter and loads the list anew. */
export const doApplyFilter =
  (filter: Partial<AppliedSaleFilter>): AppThunk =>
  dispatch => {
    dispatch(updates.applyFilter(filter))
    dispatch(reloadSaleResults())
  }

/** Removes the filter and the chosen furnishing, and loads the list anew. */
export const resetAll = (): AppThunk => (dispatch, getState) => {
  dispatch(updates.resetFilter())
  dispatch(doUpdateSearchList({ ...getState().buySellReducer.searchList, selectedSellTypes: [] }))
  dispatch(reloadSaleResults())
}

const saleKeys = (state: RootState) => ({ rumora_key: getCallerKey(state), key: envConfig.GOLANG_API_KEY })

/** Loads the record of the selected home. Returns nothing when there is none. */
export const fetchAccommodationData =
  (): AppThunk<Promise<BuySellProperty | undefined>> => async (dispatch, getState) => {
    const name = segmentOf(getState().buySellReducer.selectedAccommodation?.urlName)
    const result = await dispatch(
      saleHomeLoad.run(name ?? '', async signal => {
        const path = `property/get/${name}`
        const reply = name
          ? await golangApi.get<Envelope<BuySellProperty>>(path, saleKeys(getState()), { signal })
          : undefined
        const accommodationData = reply?.ok ? reply.data?.data : undefined
        return accommodationData
          ? { status: 'success', data: { accommodationData } }
          : { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }
      }),
    )
    return (result?.status === 'success' && result.data.accommodationData) || undefined
  }

/** Loads the banks that offer loans for a home. Returns nothing after a failure. */
export const fetchKPRData = (): AppThunk<Promise<KPRBank[] | undefined>> => async (_, getState) => {
  const { ok, data: body } = await golangApi.get<Envelope<KPRBank[]>>('kpr/get/', saleKeys(getState()))
  const banks = pickUsable<KPRBank>(body?.data, ({ bankName, interestRates = [] }) =>
    Boolean(bankName && interestRates.length > 0),
  )
  return ok && banks.length > 0 ? banks : undefined
}
