import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import type { ListingProperty } from '@/results/types'
import { doUpdateSearch } from '@/search/actions'
import type { SearchParams } from '@/search/types'

import { updateSelectedAccommodation } from '../actions'
import type { SelectedAccommodation } from '../types'
import { isListedInNetwork, propertyPage } from './propertyPage'

/** Opens the page of a home for a stay, without a change to the list of results. What its card shows is there at once. */
export const openProperty =
  (
    property: ListingProperty & SelectedAccommodation,
    stay: Partial<SearchParams>,
    page: { show3Prices?: boolean; handpicked?: boolean } = {},
  ): AppThunk =>
  dispatch => {
    if (!NavigationService.canRun('navigate')) return
    dispatch(doUpdateSearch(stay))
    dispatch(updateSelectedAccommodation(property))
    const params = { ...page, accommodationDataFromList: property }
    NavigationService.navigate('accommodationDetail', propertyPage(isListedInNetwork(property), params))
  }
