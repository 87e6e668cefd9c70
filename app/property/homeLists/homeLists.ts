import { createLoad } from '@/core/state/load'
import type { PropertyRecord } from '@/homes/types'

import type { BudgetCity, DealMap, HomeCityGroup, PopularBuildingGroup, SaleCityGroup, VuzarozarVideo } from '../types'

const noDeals: DealMap = {}
const common = { slice: 'accommodationReducer', isKeptElsewhere: true } as const

/**
 * Loads the lists of the home tab. Their loading state is in this slice, but most of their data is in the persisted
 * slice.
 */
export const homeLists = {
  handpickedAccommodations: createLoad({
    ...common,
    names: ['LOADING_ACCOMMODATION', 'SET_HANDPICKED_ACCOMMODATIONS', 'SET_HANDPICKED_ACCOMMODATION_ERROR'],
    data: { handpickedAccommodations: [] as HomeCityGroup[] },
    loading: 'isLoadingHandpickedAccommodation',
    error: 'handpickedAccommodationError',
    list: 'handpickedAccommodations',
  }),
  handpickedHouseAccommodations: createLoad({
    ...common,
    names: ['LOADING_ACCOMMODATION', 'SET_HANDPICKED_HOUSE_ACCOMMODATIONS', 'SET_HANDPICKED_HOUSE_ACCOMMODATION_ERROR'],
    data: { handpickedHouseAccommodations: [] as HomeCityGroup[] },
    loading: 'isLoadingHandpickedHouseAccommodation',
    error: 'handpickedHouseAccommodationError',
    list: 'handpickedHouseAccommodations',
  }),
  handpickedBuySellAccommodations: createLoad({
    ...common,
    names: [
      'LOADING_BUYSELL_ACCOMMODATION',
      'SET_HANDPICKED_BUYSELL_ACCOMMODATIONS',
      'SET_HANDPICKED_BUYSELL_ACCOMMODATIONS_ERROR',
    ],
    data: { handpickedBuySellAccommodations: [] as SaleCityGroup[] },
    loading: 'isLoadingBuySellAccommodation',
    error: 'handpickedBuySellAccommodationError',
  }),
  handpickedPriceSlashedAccommodations: createLoad({
    ...common,
    names: [
      'LOADING_PRICE_SLASHED_ACCOMMODATION',
      'SET_HANDPICKED_PRICE_SLASHED_ACCOMMODATIONS',
      'SET_HANDPICKED_PRICE_SLASHED_ACCOMMODATIONS_ERROR',
    ],
    data: { handpickedPriceSlashedAccommodations: noDeals },
    loading: 'isLoadingPriceSlashedAccommodation',
    error: 'handpickedPriceSlashedAccommodationError',
  }),
  handpickedRumoraPremiumAccommodations: createLoad({
    ...common,
    names: [
      'LOADING_RUMORA_PREMIUM_ACCOMMODATION',
      'SET_HANDPICKED_RUMORA_PREMIUM_ACCOMMODATIONS',
      'SET_HANDPICKED_RUMORA_PREMIUM_ACCOMMODATIONS_ERROR',
    ],
    data: { handpickedRumoraPremiumAccommodations: [] as PropertyRecord[] },
    loading: 'isLoadingRumoraPremiumAccommodation',
    error: 'handpickedRumoraPremiumAccommodationError',
  }),
  handpickedStaycationDealsAccommodations: createLoad({
    ...common,
    names: [
      'LOADING_STAYCATION_DEALS_ACCOMMODATION',
      'SET_HANDPICKED_STAYCATION_DEALS_ACCOMMODATIONS',
      'SET_HANDPICKED_STAYCATION_DEALS_ACCOMMODATIONS_ERROR',
    ],
    data: { handpickedStaycationDealsAccommodations: noDeals },
    loading: 'isLoadingStaycationDealsAccommodation',
    error: 'handpickedStaycationDealsAccommodationError',
  }),
  handpickedWeeklyDealsAccommodations: createLoad({
    ...common,
    names: [
      'FETCH_HANDPICKED_WEEKLY_DEALS_START',
      'FETCH_HANDPICKED_WEEKLY_DEALS_SUCCESS',
      'FETCH_HANDPICKED_WEEKLY_DEALS_FAILURE',
    ],
    data: { handpickedWeeklyDealsAccommodations: noDeals, handpickedWeeklyDealsEndDate: 0 },
    loading: 'isLoadingWeeklyDeals',
    error: 'handpickedWeeklyDealsAccommodationError',
  }),
  handpickedVideoVuzarozar: createLoad({
    ...common,
    names: ['LOADING_VIDEO_VUZAROZAR', 'SET_HANDPICKED_VIDEO_VUZAROZAR', 'SET_HANDPICKED_VIDEO_VUZAROZAR_ERROR'],
    data: { handpickedVideoVuzarozar: [] as VuzarozarVideo[] },
    loading: 'isLoadingVideoVuzarozar',
    error: 'handpickedVideoVuzarozarError',
  }),
  handpickedDidIvaz: createLoad({
    ...common,
    names: ['LOADING_KWE_STAY', 'SET_HANDPICKED_KWE_STAY', 'SET_HANDPICKED_KWE_STAY_ERROR'],
    data: { handpickedDidIvaz: [] as PropertyRecord[] },
    loading: 'isLoadingDidIvaz',
    error: 'handpickedDidIvazError',
  }),
  budgetListCities: createLoad({
    ...common,
    names: ['FETCH_BUDGET_LIST_CITIES_START', 'FETCH_BUDGET_LIST_CITIES_SUCCESS', 'FETCH_BUDGET_LIST_CITIES_FAILURE'],
    data: { budgetListCities: [] as BudgetCity[] },
    loading: 'isLoadingBudgetListCities',
    error: 'budgetListCitiesError',
  }),
  popularBuildings: createLoad({
    ...common,
    names: ['LOADING_POPULAR_BUILDING', 'SET_POPULAR_BUILDINGS', 'SET_POPULAR_BUILDINGS_ERROR'],
    data: { popularBuildings: [] as PopularBuildingGroup[] },
    loading: 'isLoadingPopularBuilding',
    error: 'popularBuildingsError',
  }),
}
