import type { AppThunk } from '@/core/state/redux'
import { toggled } from '@/core/toggled'
import type { Furnishing } from '@/homes/types'
import { firebase } from '@/platform/firebase'

import { doApplyFilter, doUpdateSearchList } from '../actions'
import { reloadSaleResults } from '../resultFetch'
import type { AppliedSaleFilter } from '../types'

/** Selects or deselects a type of furnishing, and reloads the results. */
export const toggleFurnishing =
  (sellType: Furnishing): AppThunk =>
  (dispatch, getState) => {
    const { searchList, search_id } = getState().buySellReducer
    const selectedSellTypes = toggled(searchList.selectedSellTypes, sellType)
    firebase.analytics().logEvent('click_filter_search_result', {
      search_id,
      screen_name: 'search_result',
      business_type: 'buy',
      type: selectedSellTypes.includes(sellType) ? 'apply' : 'remove',
      name: sellType,
    })
    dispatch(doUpdateSearchList({ ...searchList, selectedSellTypes }))
    dispatch(reloadSaleResults())
  }

/** Applies the settings of the sort and filter panel. */
export const applySalePanel =
  (filter: AppliedSaleFilter): AppThunk =>
  (dispatch, getState) => {
    const [price_from, price_to] = filter.selectedPrice
    firebase.analytics().logEvent('click_apply_filter', {
      search_id: getState().buySellReducer.search_id,
      screen_name: 'search_result',
      sort_by: filter.sortType,
      price_from,
      price_to,
      facilities: filter.selectedFacilities.join(','),
    })
    dispatch(doApplyFilter(filter))
  }
