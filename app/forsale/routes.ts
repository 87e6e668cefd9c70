import { lazyScreen } from '@/components/lazyScreen'
import { tracked } from '@/components/TrackingPerformance'
import { UnbuiltScreen } from '@/components/UnbuiltScreen'
import { fromRight, type Screens } from '@/core/navigation'
import type { SearchLocation } from '@/search/types'

import type { HideableBuyField } from './shared/BuyFields'
import type { AppliedSaleFilter } from './types'

export type ForSaleRoutes = {
  buySellSearchModal: { selectedPropertyTypes?: string; blacklist?: HideableBuyField[] } | undefined
  buySellAccommodationList: undefined
  buySellAccommodationDetail: undefined
  buySellAutocompleteModal: { keyword: string; onSelectLocation: (location: SearchLocation) => void }
  buySellSortFilterModal: {
    onApplyFilter: (filter: AppliedSaleFilter) => void
  }
  buyFilterFacilityModal: { selectedFacilities: string[]; onClose: (ids: string[]) => void }
  buySellTermsConditions: { isModal?: boolean } | undefined
}

export const forSaleRoutes: Screens<keyof ForSaleRoutes> = {
  buySellSearchModal: {
    screen: lazyScreen(() => import('./screens/BuySellSearchModal')),
    address: ['selectedPropertyTypes'],
  },
  buySellAccommodationList: { screen: UnbuiltScreen, options: fromRight, address: [] },
  buySellAccommodationDetail: {
    screen: UnbuiltScreen,
    layout: tracked('BuySellAccommodationDetailScreenPerformance'),
  },
  buySellAutocompleteModal: { screen: lazyScreen(() => import('./screens/BuySellAutocompleteModal')) },
  buySellSortFilterModal: { screen: UnbuiltScreen },
  buyFilterFacilityModal: { screen: UnbuiltScreen },
  buySellTermsConditions: { screen: UnbuiltScreen, initialParams: { isModal: true }, address: [] },
}
