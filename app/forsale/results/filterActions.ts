import type { AppThunk } from '@/core/state/redux'
import { toggled } from '@/core/toggled'
import type { Furnishing } from '@/homes/types'
import { firebase } from '@/platform/firebase'

import { doApplyFilter, doUpdateSearchList, reloadSaleResults } from '../actions'
import type { AppliedSaleFilter } from '../types'

/** Switches a type of furnishing on or off, and keeps all other filters. */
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

/** Applies the choices of the panel that sorts and filters. */
export const applySalePanel =
  (answer: AppliedSaleFilter): AppThunk =>
  (dispatch, getState) => {
    const [price_from, price_to] = answer.selectedPrice
    firebase.analytics().logEvent('click_apply_filter', {
      search_id: getState().buySellReducer.search_id,
      screen_name: 'search_result',
      sort_by: answer.sortType,
      price_from,
      price_to,
      facilities: answer.selectedFacilities.join(','),
    })
    dispatch(doApplyFilter(answer))
  }
