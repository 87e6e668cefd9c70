import { lazyScreen } from '@/components/lazyScreen'
import { tracked } from '@/components/TrackingPerformance'
import { fromRight, type Screens } from '@/core/navigation'
import type { SearchLocation } from '@/search/types'

import type { HideableBuyField } from './shared/BuyFields'
import type { AppliedSaleFilter } from './types'

/** The query parameters that keep the search form in the URL. */
const draftParameters = [
  'jbDestination',
  'jbDestinationId',
  'jbDestinationCategory',
  'urlName',
  'unitType',
  'propTypeId',
  'sellType',
  'priceType',
] as const

export type DraftQuery = Partial<Record<(typeof draftParameters)[number], string>>

/** The query parameters of the results, which are the same in share links. */
const resultsParameters = [
  'jbDestination',
  'jbDestinationId',
  'jbDestinationCategory',
  'sortBy',
  'sortOrder',
  'minPrice',
  'maxPrice',
  'unitType',
  'propTypeId',
  'facilityId',
  'sellType',
  'priceType',
] as const

export type SaleQuery = Partial<Record<(typeof resultsParameters)[number], string>>

export type ForSaleRoutes = {
  buySellSearchModal: (DraftQuery & { selectedPropertyTypes?: string; blacklist?: HideableBuyField[] }) | undefined
  buySellAccommodationList: SaleQuery | undefined
  /**
   * `home` is the `urlName` of the home, for the URL. Within the app, the home is selected in the store before the
   * screen opens.
   */
  buySellAccommodationDetail: { home?: string } | undefined
  buySellAutocompleteModal: { keyword: string; onSelectLocation: (location: SearchLocation) => void }
  buySellSortFilterModal: {
    onApplyFilter: (filter: AppliedSaleFilter) => void
  }
  buyFilterFacilityModal: { selectedFacilities: string[]; onClose: (ids: string[]) => void }
  buySellTermsConditions: { isModal?: boolean } | undefined
}

export const forSaleRoutes: Screens<keyof ForSaleRoutes> = {
  buySellSearchModal: {
    screen: lazyScreen(() => import('./search/BuySellSearchModal')),
    urlParams: ['selectedPropertyTypes', ...draftParameters],
  },
  buySellAccommodationList: {
    screen: lazyScreen(() => import('./results/BuySellAccommodationListScreen')),
    options: fromRight,
    urlParams: resultsParameters,
    foundBy: 'jbDestination',
  },
  buySellAccommodationDetail: {
    screen: lazyScreen(() => import('./page/BuySellAccommodationDetailScreen')),
    layout: tracked('BuySellAccommodationDetailScreenPerformance'),
    urlParams: ['home'],
    foundBy: 'home',
  },
  buySellAutocompleteModal: { screen: lazyScreen(() => import('./search/BuySellAutocompleteModal')) },
  buySellSortFilterModal: { screen: lazyScreen(() => import('./results/BuySellSortFilterModal')) },
  buyFilterFacilityModal: { screen: lazyScreen(() => import('./results/BuyFilterFacilityModal')) },
  buySellTermsConditions: {
    screen: lazyScreen(() => import('./page/BuySellTermsConditionsScreen')),
    initialParams: { isModal: true },
    urlParams: [],
  },
}

declare module '@/core/navigation' {
  interface AllRoutes extends ForSaleRoutes {}
}
