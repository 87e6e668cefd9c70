import { navigationRef, NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'

import { reloadAccommodationList } from '../actions'
import { getResultsQuery } from './resultsAddress'

/**
 * Opens the results of the search in the store. A new list loads them itself; for a list that is already open they are
 * loaded here.
 */
export const openResults =
  (delay?: number): AppThunk =>
  (dispatch, getState) => {
    const list = navigationRef.getRootState()?.routes.findLast(({ name }) => name === 'accommodationList')
    if (list) dispatch(reloadAccommodationList())
    // Opens the list with its search in the address, so that an early reload finds it.
    const params = { ...list?.params, ...getResultsQuery(getState()) }
    NavigationService.navigate('accommodationList', params, delay)
  }
