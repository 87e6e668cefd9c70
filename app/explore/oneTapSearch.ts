import type { AppThunk } from '@/core/state/redux'
import { NavigationService } from '@/core/navigation'
import { cancelFetchAccommodationList, doUpdateSearchList, resetFilter } from '@/search/actions'
import { openResults } from '@/search/shared/openResults'
import { datesFrom, toPossibleDates } from '@/search/shared/possibleDates'
import type { SearchLocation } from '@/search/types'

import { anyHome } from './homeDraft'

/** Opens what can be had somewhere for a month, from the day that was searched last while there is still time. */
export const searchByOneTap =
  (location: SearchLocation): AppThunk =>
  (dispatch, getState) => {
    if (!NavigationService.canRun('navigate')) return
    const { checkInDate } = getState().searchReducer.searchList
    const dates = toPossibleDates(datesFrom(checkInDate, 'monthly'))
    dispatch(cancelFetchAccommodationList())
    dispatch(resetFilter())
    dispatch(doUpdateSearchList({ ...anyHome, ...dates, stayDurationType: 'monthly', location }))
    dispatch(openResults())
  }
