import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import type { ListingProperty } from '@/results/types'
import { doUpdateSearch } from '../actions'
import type { SearchLocation, SearchParams } from '../types'

import type { SelectedAccommodation } from '@/property/types'
import { updateSelectedAccommodation } from '@/property/updates'
import { isListedInNetwork, propertyPage } from '@/homes/propertyPage'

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

/** Opens the page of a home or hotel that was itself the destination of a search. */
export const openFoundProperty =
  (property: SearchLocation, show3Prices: boolean): AppThunk =>
  dispatch => {
    dispatch(updateSelectedAccommodation(property))
    const page = propertyPage(isListedInNetwork(property), { show3Prices, handpicked: false })
    NavigationService.navigate('accommodationDetail', page)
  }
