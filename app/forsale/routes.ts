import { tracked } from '@/components/TrackingPerformance'
import { UnbuiltScreen } from '@/components/UnbuiltScreen'
import type { SORT_TYPE, ValueOf } from '@/core/constants'
import { fromRight, type Screens } from '@/core/navigation'

import type { BuySellLocation } from './types'

interface NearYou {
  name: string
  category: 'others'
  latitude: number
  longitude: number
}

export type ForSaleRoutes = {
  buySellSearchModal: { selectedPropertyTypes?: string; blacklist?: ('destination' | 'priceType')[] } | undefined
  buySellAccommodationList: undefined
  buySellAccommodationDetail: undefined
  buySellAutocompleteModal: { keyword: string; onSelectLocation: (location: BuySellLocation | NearYou) => void }
  buySellSortFilterModal: {
    onApplyFilter: (filter: {
      sortType: ValueOf<typeof SORT_TYPE>
      selectedPrice: [low: number, high: number]
      selectedFacilities: string[]
    }) => void
  }
  buyFilterFacilityModal: { selectedFacilities: string[]; onClose: (ids: string[]) => void }
  buySellTermsConditions: { isModal?: boolean } | undefined
}

export const forSaleRoutes: Screens<keyof ForSaleRoutes> = {
  buySellSearchModal: { screen: UnbuiltScreen, address: ['selectedPropertyTypes'] },
  buySellAccommodationList: { screen: UnbuiltScreen, options: fromRight, address: [] },
  buySellAccommodationDetail: {
    screen: UnbuiltScreen,
    layout: tracked('BuySellAccommodationDetailScreenPerformance'),
  },
  buySellAutocompleteModal: { screen: UnbuiltScreen },
  buySellSortFilterModal: { screen: UnbuiltScreen },
  buyFilterFacilityModal: { screen: UnbuiltScreen },
  buySellTermsConditions: { screen: UnbuiltScreen, initialParams: { isModal: true }, address: [] },
}
