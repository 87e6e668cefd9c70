import { navigationRef, NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'

import { reloadAccommodationList } from '../actions'
import { getResultsQuery } from './resultsAddress'

/** Leads to the results of the search in the store. A new list loads them itself; for one that is open they are loaded here. */
export const openResults =
  (delay?: number): AppThunk =>
  (dispatch, getState) => {
    const list = navigationRef.getRootState()?.routes.findLast(({ name }) => name === 'accommodationList')
    if (list) dispatch(reloadAccommodationList())
    // The browser has the address from the beginning, so a reload finds the search while the list is still opening.
    const params = { ...list?.params, ...getResultsQuery(getState()) }
    NavigationService.navigate('accommodationList', params, delay)
  }
