import { weakMapMemoize } from '@reduxjs/toolkit'

import { SORT_TYPE } from '@/core/constants'
import { currentCurrency } from '@/core/state/currency'
import { createAppSelector } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'
import { i18n } from '@/core/texts/i18n'
import { facilityOptions } from '@/search/shared/optionLists'
import { PRICE_FILTER_STEP_COUNT } from '@/search/shared/options'

import { toSaleCard } from './listItem'
import { toSaleShare } from './shareLink'
import type { AppliedSaleFilter, BuySellProperty } from './types'

const slice = (state: RootState) => state.buySellReducer

/** The applied filter and sort order. */
export const getAppliedSaleFilter = createAppSelector(
  [state => slice(state).sortType, state => slice(state).selectedPrice, state => slice(state).selectedFacilities],
  (sortType, selectedPrice, selectedFacilities): AppliedSaleFilter => ({ sortType, selectedPrice, selectedFacilities }),
)

/** The search whose results are listed, with its share link. */
export const getSearchListParams = createAppSelector(
  [state => slice(state).searchList, getAppliedSaleFilter, i18n.currentLocale],
  (searchList, filter) => ({ ...searchList, ...toSaleShare(searchList, filter) }),
)

/** The cards of the results. A `null` at the end means that there is a next page. */
export const getAccommodationList = createAppSelector(
  [state => slice(state).accommodationList, state => slice(state).hasMore, currentCurrency],
  (records, hasMore, selectedCurrency) => {
    const cards = records.map(record => toSaleCard(record, selectedCurrency))
    return hasMore && cards.length > 0 ? [...cards, null] : cards
  },
)

/** The destinations that were loaded last, possibly by an earlier run of the app. */
export const getLocationList = ({ persistedReducer }: RootState) => persistedReducer.buySellLocationList

export const getFacilities = (state: RootState) => facilityOptions(slice(state).facilities)

/** The bounds of the price range, in rupiah. */
const getSalePriceFilter = createAppSelector([state => slice(state).priceFilter], bounds => {
  const max = Math.ceil(bounds.max / PRICE_FILTER_STEP_COUNT) * PRICE_FILTER_STEP_COUNT
  return { min: bounds.min, max, step: max / PRICE_FILTER_STEP_COUNT }
})

/** The applied filter together with the options of the filter panel. */
export const getFilter = createAppSelector(
  [getAppliedSaleFilter, getSalePriceFilter, getFacilities],
  (applied, priceFilter, facilities) => ({ ...applied, priceFilter, facilities }),
)

/** The number of active filter settings. A price range that excludes almost nothing does not count. */
export const getActiveSortFilter = createAppSelector(
  [getAppliedSaleFilter, getSalePriceFilter],
  ({ sortType, selectedPrice: [lowest, highest], selectedFacilities }, { min, max }) =>
    [
      sortType !== SORT_TYPE.DEFAULT,
      lowest > min * 1.01 || (highest > 0 && highest < max * 0.99),
      selectedFacilities.length > 0,
    ].filter(Boolean).length,
)

const SHOWN_FACILITIES = 5

const withShownFacilities = weakMapMemoize((property: BuySellProperty) => {
  const { building } = property
  if (!building?.facilities) return property
  const shownFacilities = building.facilities.filter(({ image }) => image?.c_largeUrl).slice(0, SHOWN_FACILITIES)
  return { ...property, building: { ...building, shownFacilities } }
})

/** The home on its page. Its `shownFacilities` are the first facilities of the building that have a picture. */
export const getAccommodationData = (state: RootState) => {
  const { accommodationData } = slice(state)
  return accommodationData && withShownFacilities(accommodationData)
}
