import type { AppThunk } from '@/core/state/redux'
import { firebase } from '@/platform/firebase'
import { doApplyFilter, doUpdateSearchList } from '@/search/actions'
import { getFilter, getSearchList } from '@/search/selectors'
import { toggleOption } from '@/search/shared/searchDraft'
import type { AppliedFilter, SellType } from '@/search/types'

export const toggleSellType =
  (sellType: SellType): AppThunk =>
  (dispatch, getState) => {
    const search = getSearchList(getState())
    const selectedSellTypes = toggleOption(search.selectedSellTypes, sellType)
    dispatch(logChip(sellType, selectedSellTypes.includes(sellType)))
    // The filter is read first, because updating the search resets the price range.
    const filter = getFilter(getState())
    dispatch(doUpdateSearchList({ ...search, selectedSellTypes }))
    dispatch(doApplyFilter(filter))
  }

export const togglePropertyOption =
  (option: string): AppThunk =>
  (dispatch, getState) => {
    const filter = getFilter(getState())
    const selectedPropertyOptions = toggleOption(filter.selectedPropertyOptions, option)
    dispatch(logChip(option === 'inPromotion' ? 'promotions' : 'no_min_stay', selectedPropertyOptions.includes(option)))
    dispatch(doApplyFilter({ ...filter, selectedPropertyOptions }))
  }

const logChip =
  (name: string, isAdded: boolean): AppThunk =>
  (_, getState) =>
    firebase.analytics().logEvent('click_filter_search_result', {
      search_id: getState().searchReducer.search_id,
      screen_name: 'search_result',
      business_type: 'rent',
      type: isAdded ? 'apply' : 'remove',
      name,
    })

/** Applies the settings of a sort or filter panel. */
export const applyPanel =
  (settings: Partial<AppliedFilter>): AppThunk =>
  (dispatch, getState) => {
    const [minPrice = '', maxPrice = ''] = settings.selectedPrice ?? []
    firebase.analytics().logEvent('apply_filter_list', {
      search_id: getState().searchReducer.search_id,
      screen_name: 'search_result',
      sort_by: settings.sortType,
      accommodation_name: settings.filterAccommodationName,
      min_price: minPrice,
      max_price: maxPrice,
      num_guests: settings.guestsFilter,
      provider: settings.selectedProvider,
      facilities: settings.selectedFacilities?.join(','),
      unitFacilities: settings.selectedUnitFacilities?.join(','),
      buildings: settings.selectedBuildings?.join(','),
      areas: settings.selectedAreas?.join(','),
      business_type: 'rent',
    })
    dispatch(doApplyFilter({ ...getFilter(getState()), ...settings }))
  }
