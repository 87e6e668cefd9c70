import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'

import { doUpdateSearch, updateSelectedAccommodation } from '../actions'
import type { BuySellListItem } from '../types'

/** Opens the page of a home from the results. `position` is its place in the list, starting at 1. */
export const openSaleHome =
  ({ record, genId, isFixedPrice }: BuySellListItem, position: number): AppThunk =>
  (dispatch, getState) => {
    if (!NavigationService.canRun('push')) return
    const { search_id, searchList } = getState().buySellReducer
    firebase.analytics().logEvent('click_search_result', {
      search_id,
      screen_name: 'search_result',
      unit_id: genId,
      label: isFixedPrice ? 'fixed price' : 'negotiable',
      position,
    })
    firebase.analytics().logEvent('click_item_buy_sell', { name: 'property_details', genId })
    dispatch(doUpdateSearch(searchList))
    dispatch(updateSelectedAccommodation(record))
    NavigationService.push('buySellAccommodationDetail')
  }
