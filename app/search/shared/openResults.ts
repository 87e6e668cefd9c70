import { navigationRef, NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'

import { reloadAccommodationList } from '../actions'
import { getResultsQuery } from './resultsUrl'

/**
 * Opens the results of the current search. If the results screen is already open, reloads them, because the screen only
 * loads them when it opens.
 */
export const openResults =
  (delay?: number): AppThunk =>
  (dispatch, getState) => {
    const list = navigationRef.getRootState()?.routes.findLast(({ name }) => name === 'accommodationList')
    if (list) dispatch(reloadAccommodationList())
    // Puts the search into the URL, so that a browser reload restores it.
    const params = { ...list?.params, ...getResultsQuery(getState()) }
    NavigationService.navigate('accommodationList', params, delay)
  }
