import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { isListedInNetwork, propertyPage } from '@/homes/propertyPage'
import { updateSelectedAccommodation } from '@/homes/selectHome'
import type { ListingProperty, SelectedAccommodation } from '@/homes/types'

import { doUpdateSearch } from '../actions'
import type { SearchLocation, SearchParams } from '../types'

/** Opens the page of a home for a stay. Until the page has loaded, it shows the data of the home's card. */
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

/**
 * Opens the page of a home or hotel that was chosen as the destination of a search. If the guest has not chosen a stay,
 * the page shows the prices for all types of stays, and may move the stay to days on which the home is free.
 */
export const openFoundProperty =
  (property: SearchLocation, hasChosenStay: boolean): AppThunk =>
  dispatch => {
    dispatch(updateSelectedAccommodation(property))
    const page = propertyPage(isListedInNetwork(property), { show3Prices: !hasChosenStay, handpicked: !hasChosenStay })
    NavigationService.navigate('accommodationDetail', page)
  }
