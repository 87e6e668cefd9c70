import { navigationRef, NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'

import { reloadAccommodationList } from '../actions'

/** Leads to the results of a search that has just been written. A new list loads them itself, an open one gets them before it is back. */
export const openResults =
  (delay?: number): AppThunk =>
  dispatch => {
    const list = navigationRef.getRootState()?.routes.findLast(({ name }) => name === 'accommodationList')
    if (list) dispatch(reloadAccommodationList())
    NavigationService.navigate('accommodationList', list?.params, delay)
  }
