import { actionTypes } from '@/core/state/actionTypes'

/**
 * The lists of the home tab: the actions that begin a load, bring the list and break the load off,
 * and where the slice notes the load and its failure. The one that begins it has the list's name as `list`.
 */
export const homeLists = {
  handpickedAccommodations: {
    start: actionTypes.LOADING_ACCOMMODATION,
    done: actionTypes.SET_HANDPICKED_ACCOMMODATIONS,
    failed: actionTypes.SET_HANDPICKED_ACCOMMODATION_ERROR,
    loading: 'isLoadingHandpickedAccommodation',
    error: 'handpickedAccommodationError',
  },
  handpickedHouseAccommodations: {
    start: actionTypes.LOADING_ACCOMMODATION,
    done: actionTypes.SET_HANDPICKED_HOUSE_ACCOMMODATIONS,
    failed: actionTypes.SET_HANDPICKED_HOUSE_ACCOMMODATION_ERROR,
    loading: 'isLoadingHandpickedHouseAccommodation',
    error: 'handpickedHouseAccommodationError',
  },
  handpickedBuySellAccommodations: {
    start: actionTypes.LOADING_BUYSELL_ACCOMMODATION,
    done: actionTypes.SET_HANDPICKED_BUYSELL_ACCOMMODATIONS,
    failed: actionTypes.SET_HANDPICKED_BUYSELL_ACCOMMODATIONS_ERROR,
    loading: 'isLoadingBuySellAccommodation',
    error: 'handpickedBuySellAccommodationError',
  },
  handpickedPriceSlashedAccommodations: {
    start: actionTypes.LOADING_PRICE_SLASHED_ACCOMMODATION,
    done: actionTypes.SET_HANDPICKED_PRICE_SLASHED_ACCOMMODATIONS,
    failed: actionTypes.SET_HANDPICKED_PRICE_SLASHED_ACCOMMODATIONS_ERROR,
    loading: 'isLoadingPriceSlashedAccommodation',
    error: 'handpickedPriceSlashedAccommodationError',
  },
  handpickedRumoraPremiumAccommodations: {
    start: actionTypes.LOADING_RUMORA_PREMIUM_ACCOMMODATION,
    done: actionTypes.SET_HANDPICKED_RUMORA_PREMIUM_ACCOMMODATIONS,
    failed: actionTypes.SET_HANDPICKED_RUMORA_PREMIUM_ACCOMMODATIONS_ERROR,
    loading: 'isLoadingRumoraPremiumAccommodation',
    error: 'handpickedRumoraPremiumAccommodationError',
  },
  handpickedStaycationDealsAccommodations: {
    start: actionTypes.LOADING_STAYCATION_DEALS_ACCOMMODATION,
    done: actionTypes.SET_HANDPICKED_STAYCATION_DEALS_ACCOMMODATIONS,
    failed: actionTypes.SET_HANDPICKED_STAYCATION_DEALS_ACCOMMODATIONS_ERROR,
    loading: 'isLoadingStaycationDealsAccommodation',
    error: 'handpickedStaycationDealsAccommodationError',
  },
  handpickedWeeklyDealsAccommodations: {
    start: actionTypes.FETCH_HANDPICKED_WEEKLY_DEALS_START,
    done: actionTypes.FETCH_HANDPICKED_WEEKLY_DEALS_SUCCESS,
    failed: actionTypes.FETCH_HANDPICKED_WEEKLY_DEALS_FAILURE,
    loading: 'isLoadingWeeklyDeals',
    error: 'handpickedWeeklyDealsAccommodationError',
  },
  handpickedVideoVuzarozar: {
    start: actionTypes.LOADING_VIDEO_VUZAROZAR,
    done: actionTypes.SET_HANDPICKED_VIDEO_VUZAROZAR,
    failed: actionTypes.SET_HANDPICKED_VIDEO_VUZAROZAR_ERROR,
    loading: 'isLoadingVideoVuzarozar',
    error: 'handpickedVideoVuzarozarError',
  },
  handpickedDidIvaz: {
    start: actionTypes.LOADING_KWE_STAY,
    done: actionTypes.SET_HANDPICKED_KWE_STAY,
    failed: actionTypes.SET_HANDPICKED_KWE_STAY_ERROR,
    loading: 'isLoadingDidIvaz',
    error: 'handpickedDidIvazError',
  },
  handpickedRecommendedUnits: {
    start: actionTypes.LOADING_RECOMMENDED_UNITS,
    done: actionTypes.SET_HANDPICKED_RECOMMENDED_UNITS,
    failed: actionTypes.SET_HANDPICKED_RECOMMENDED_UNITS_ERROR,
    loading: 'isLoadingRecommendedUnits',
    error: 'handpickedRecommendedUnitsError',
  },
  budgetListCities: {
    start: actionTypes.FETCH_BUDGET_LIST_CITIES_START,
    done: actionTypes.FETCH_BUDGET_LIST_CITIES_SUCCESS,
    failed: actionTypes.FETCH_BUDGET_LIST_CITIES_FAILURE,
    loading: 'isLoadingBudgetListCities',
    error: 'budgetListCitiesError',
  },
  popularBuildings: {
    start: actionTypes.LOADING_POPULAR_BUILDING,
    done: actionTypes.SET_POPULAR_BUILDINGS,
    failed: actionTypes.SET_POPULAR_BUILDINGS_ERROR,
    loading: 'isLoadingPopularBuilding',
    error: 'popularBuildingsError',
  },
  handpickedBuildings: {
    start: actionTypes.LOADING_HANDPICKED_BUILDING,
    done: actionTypes.SET_HANDPICKED_BUILDINGS,
    failed: actionTypes.SET_HANDPICKED_BUILDINGS_ERROR,
    loading: 'isLoadingHandpickedBuilding',
    error: 'handpickedBuildingsError',
  },
  promoAccommodations: {
    start: actionTypes.LOADING_PROMO_ACCOMMODATION,
    done: actionTypes.SET_PROMO_ACCOMMODATION,
    failed: actionTypes.SET_PROMO_ACCOMMODATION_ERROR,
    loading: 'isLoadingPromoAccommodation',
    error: 'promoAccommodationError',
  },
} as const

type HomeList = (typeof homeLists)[keyof typeof homeLists]
export type HomeListLoading = Record<HomeList['loading'], boolean>
export type HomeListErrors = Record<HomeList['error'], string | null>
