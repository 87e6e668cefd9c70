import { weakMapMemoize } from '@reduxjs/toolkit'

import { maintenanceOf } from '@/checkout/shared/paymentGroups'
import { PRICE_FILTER_STEP_COUNT, SORT_TYPE } from '@/core/constants'
import { createAppSelector } from '@/core/state/redux'
import type { RootState } from '@/core/state/rootState'
import { getSelectedCurrency } from '@/core/state/selectors'
import { i18n } from '@/core/texts/i18n'
import { facilityOptions, toOptionList, toOptions } from '@/search/shared/optionLists'
import { selectFilter } from '@/search/shared/selectFilter'

import { toSaleCard } from './listItem'
import { noFilter } from './options'
import type { BuySellState } from './reducer'
import { toSaleShare } from './shareLink'
import type { BuySellProperty, SaleFilter } from './types'

const slice = (state: RootState) => state.buySellReducer
const currency = (state: RootState) => getSelectedCurrency(state.appReducer)

const field =
  <Name extends keyof BuySellState>(name: Name) =>
  (state: RootState): BuySellState[Name] =>
    slice(state)[name]

export const getSortType = field('sortType')
export const getFilterAccommodationName = field('filterAccommodationName')
export const getFilterInstant = field('filterInstant')
export const getProviders = field('providers')
export const getSelectedProvider = field('selectedProvider')
export const getUnitTypes = field('unitTypes')
export const getBadges = field('badges')
export const getSelectedBadges = field('selectedBadges')
export const getRoomTypes = field('roomTypes')
export const getSelectedRoomTypes = field('selectedRoomTypes')
export const getPropertyTypes = field('propertyTypes')
export const getSelectedPropertyTypes = field('selectedPropertyTypes')
export const getSelectedUnitTypes = field('selectedUnitTypes')
export const getSelectedFacilities = field('selectedFacilities')
export const getSelectedAreas = field('selectedAreas')
export const getSelectedBuildings = field('selectedBuildings')
export const getSelectedPrice = field('selectedPrice')
export const getBuyOffer = field('buyOffer')
export const getOfferData = field('offerData')
export const getSelectedSellTypes = (state: RootState) => slice(state).searchList.selectedSellTypes
export const getSelectedPriceTypes = (state: RootState) => slice(state).searchList.selectedPriceTypes

/** What is applied to the results now. */
export const getAppliedFilter = selectFilter<SaleFilter>(slice, noFilter)

/** The search chosen last, with the link that shares it. */
export const getSearchParams = createAppSelector(
  [state => slice(state).search, getAppliedFilter, i18n.currentLocale],
  (search, filter) => ({ ...search, ...toSaleShare('search', search, filter) }),
)

/** The search whose results are listed, with the link that shares it. */
export const getSearchListParams = createAppSelector(
  [state => slice(state).searchList, getAppliedFilter, i18n.currentLocale],
  (searchList, filter) => ({
    ...searchList,
    ...toSaleShare('searchjualbeli', searchList, filter),
    canRequestViewing: searchList.location !== null,
  }),
)

/** The results as the cards show them; `null` at the end stands for the next page. */
export const getAccommodationList = createAppSelector(
  [state => slice(state).accommodationList, state => slice(state).hasMore, currency],
  (records, hasMore, selectedCurrency) => {
    const cards = records.map(record => toSaleCard(record, selectedCurrency))
    return hasMore && cards.length > 0 ? [...cards, null] : cards
  },
)

/** The destinations that were known last, also from the run before. */
export const getLocationList = ({ persistedReducer }: RootState) => persistedReducer.buySellLocationList

export const getFacilities = (state: RootState) => facilityOptions(slice(state).facilities)
export const getAreas = createAppSelector([field('areas')], areas => toOptionList(toOptions(areas)))
export const getBuildings = createAppSelector([field('buildings')], buildings => toOptionList(toOptions(buildings)))

/** The bounds of the price range, in rupiah. */
export const getPriceFilter = createAppSelector([state => slice(state).priceFilter], bounds => {
  const max = Math.ceil(bounds.max / PRICE_FILTER_STEP_COUNT) * PRICE_FILTER_STEP_COUNT
  return { min: bounds.min, max, step: max / PRICE_FILTER_STEP_COUNT }
})

/** The filter with everything that its panel offers. */
export const getFilter = createAppSelector(
  [getAppliedFilter, getPriceFilter, getFacilities, getAreas, getBuildings, getProviders, field('hasFilter')],
  (applied, priceFilter, facilities, areas, buildings, providers, hasFilter) => ({
    ...applied,
    priceFilter,
    facilities,
    areas,
    buildings,
    providers,
    isFilterClean: !hasFilter,
  }),
)

/** How many settings narrow or sort the list. A range that leaves out next to nothing is none. */
export const getActiveSortFilter = createAppSelector(
  [getAppliedFilter, getPriceFilter],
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

/** The home on its page, with the few facilities of its building that are shown at once. */
export const getAccommodationData = (state: RootState) => {
  const { accommodationData } = slice(state)
  return accommodationData && withShownFacilities(accommodationData)
}

export const getPaymentResult = createAppSelector([field('paymentResult'), field('paymentError')], (result, error) => ({
  result,
  error,
}))

const paymentLooks = [
  { type: 'credit_card', icons: ['visa', 'mastercard'] },
  { type: 'bank_transfer', icons: ['allbanks'], confirmationType: 'paymentPage.instantManualConf' },
] as const

/** The ways to pay for a home. One that is disabled says why. */
export const getPaymentTypes = createAppSelector([field('paymentTypes'), i18n.currentLocale], methods =>
  paymentLooks.flatMap(({ type, icons, ...look }, priority) =>
    methods
      .filter(method => method.type === type)
      .map(method => {
        const disabledMessage = maintenanceOf(method)
        const confirmationType = 'confirmationType' in look ? i18n.t(look.confirmationType) : undefined
        return { ...method, icons, priority, confirmationType, disabled: disabledMessage !== '', disabledMessage }
      }),
  ),
)
