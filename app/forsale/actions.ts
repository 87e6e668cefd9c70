import { ask, pathTo } from '@/core/http/ask'
import { cleanLists, isAny, readList, requireData, withData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'

import { saleHomeLoad } from './loads'
import { reloadSaleResults } from './resultFetch'
import type { AppliedSaleFilter, BuySellProperty, BuySellSearchParams, KPRBank } from './types'
import * as updates from './updates'

export { updateSelectedAccommodation } from './updates'

/** Updates the search that was made last, without changing the listed results. */
export const doUpdateSearch =
  (params: Partial<BuySellSearchParams>): AppThunk =>
  (dispatch, getState) =>
    dispatch(updates.updateSearch({ ...getState().buySellReducer.search, ...params }))

/** Updates the search whose results are listed. */
export const doUpdateSearchList =
  (params: Partial<BuySellSearchParams>, isSubmitted = false): AppThunk =>
  (dispatch, getState) => {
    const { search, searchList } = getState().buySellReducer
    const next = { ...search, ...params }
    // A new destination resets the price range.
    if (JSON.stringify(next.location) !== JSON.stringify(searchList.location)) dispatch(updates.resetPrice())
    dispatch(updates.updateSearchList(next))
    dispatch(updates.updateSearch(next))
    if (isSubmitted) logSaleSearch(next)
  }

function logSaleSearch({ location, ...search }: BuySellSearchParams) {
  firebase.analytics().logEvent('buy_sell_search_submit', {
    location: location?.name,
    category: location?.category,
    sellType: search.selectedSellTypes.join(','),
    unitType: search.selectedUnitTypes.join(','),
    propertyType: search.selectedPropertyTypes.join(','),
    selectedPriceType: search.selectedPriceTypes.join(','),
  })
}

/** Applies a filter and reloads the results. */
export const doApplyFilter =
  (filter: Partial<AppliedSaleFilter>): AppThunk =>
  dispatch => {
    dispatch(updates.applyFilter(filter))
    dispatch(reloadSaleResults())
  }

/** Clears the filter and the selected furnishing, and reloads the results. */
export const resetAll = (): AppThunk => (dispatch, getState) => {
  dispatch(updates.resetFilter())
  dispatch(doUpdateSearchList({ ...getState().buySellReducer.searchList, selectedSellTypes: [] }))
  dispatch(reloadSaleResults())
}

/** Cleans the record of a home for sale, so that an incomplete list does not break its page. */
const readSaleHome = ({ building, ...home }: BuySellProperty): BuySellProperty => ({
  ...cleanLists<Omit<BuySellProperty, 'building'>>(home, { galleries: isAny, facilities: isAny, furnitures: isAny }),
  building: building && cleanLists(building, { facilities: isAny }),
})

const secondBackend = { backend: 'second', canLackStatus: true } as const

/** Loads the record of the selected home. Returns undefined if it could not be loaded. */
export const fetchAccommodationData =
  (): AppThunk<Promise<BuySellProperty | undefined>> => async (dispatch, getState) => {
    const { urlName } = getState().buySellReducer.selectedAccommodation ?? {}
    const path = pathTo('property/get', urlName)
    const result = await dispatch(
      saleHomeLoad.run(path ?? '', async signal => {
        const record = ask<BuySellProperty>('anybody', path, {}, { ...secondBackend, signal })
        return withData(requireData(await dispatch(record)), home => ({ accommodationData: readSaleHome(home) }))
      }),
    )
    return (result?.status === 'success' && result.data.accommodationData) || undefined
  }

/** Loads the banks that offer mortgages. */
export const fetchKPRData = (): AppThunk<Promise<Result<KPRBank[]>>> => async dispatch => {
  const banks = await dispatch(ask<KPRBank[]>('anybody', 'kpr/get/', {}, secondBackend))
  return readList(banks, ({ bankName, interestRates = [] }) => Boolean(bankName && interestRates.length > 0))
}
