import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { makeUuid } from '@/core/uuid'
import { firebase } from '@/platform/firebase'
import { lowerCased } from '@/search/shared/linkValues'

import { doUpdateSearchList, updateSelectedAccommodation } from '../actions'
import type { BuySellSearchParams } from '../types'
import { resetFilter, updateSearchId } from '../updates'

/**
 * Starts a search and opens its results, or the page of a home that was chosen as the destination. A search from the
 * home tab also resets the filter.
 */
export const findSaleHome =
  (draft: BuySellSearchParams, opener: 'form' | 'home', needsDestination = true): AppThunk =>
  dispatch => {
    const { location } = draft
    if (!location && needsDestination) {
      DropdownHolder.alert('warn', i18n.t('notif.chooseDest'))
      return
    }
    if (!NavigationService.canRun('navigate')) return

    dispatch(doUpdateSearchList(draft, true))
    if (opener === 'home') dispatch(beginSearch(draft))
    if (location?.category?.toLowerCase() === 'property') {
      dispatch(updateSelectedAccommodation({ urlName: location.urlName, name: location.name.split(', ')[0] }))
      NavigationService.navigate('buySellAccommodationDetail')
    } else NavigationService.navigate('buySellAccommodationList')
  }

const beginSearch =
  ({ location, ...search }: BuySellSearchParams): AppThunk =>
  dispatch => {
    const search_id = makeUuid()
    dispatch(resetFilter())
    dispatch(updateSearchId({ search_id }))
    firebase.analytics().logEvent('new_buy_sell_search_submit', {
      search_id,
      screen_name: 'explore',
      location: location?.name,
      category: location?.category,
      sellType: lowerCased(search.selectedSellTypes),
      unitType: lowerCased(search.selectedUnitTypes),
      propertyType: lowerCased(search.selectedPropertyTypes),
      selectedPriceType: search.selectedPriceTypes.join(','),
    })
  }
