import { DEFAULT_SELECTED_DURATION, MAX_DURATION } from '@/core/constants'
import type { TextKey } from '@/core/i18n'
import { fromRight, type Screens } from '@/core/navigation'

import { Layout } from './StyleConstants'
import { UnbuiltScreen } from './UnbuiltScreen'

export type ComponentsRoutes = {
  rumoraWebView: {
    title?: string
    webViewURL?: string
    onClose?: () => void
    /** Whether leaving the screen calls `onClose`. */
    autoTriggerOnClose?: boolean
    handleNavigationStateChange?: (state: { url: string; loading: boolean; canGoBack: boolean }) => void
    onSuccess?: () => void
  }
  contractModal: { title: string; url: string; callback?: () => void }
  rumoraSelectionModal: {
    title?: TextKey
    itemList?: { text: string; accessibilityLabel?: string }[]
    selectedIndex?: number
    onSelect: (index: number) => void
    canBeFiltered?: boolean
    filterPlaceholder?: string
    placeholder?: TextKey
    initialListSize?: number
  }
  guestModal: { maxGuests: number; selectedGuest?: number; onSelectGuest: (count: number) => void }
  durationModal:
    | {
        durationType?: 'month' | 'year'
        maxDuration?: number
        minDuration?: number
        durationOptions?: number[]
        universal?: boolean
        selectedDuration?: number
        onSelectDuration?: (duration: number) => void
      }
    | undefined
  filterBuildingModal: { selectedBuildings: string[]; onClose: (ids: string[]) => void }
  filterAreaModal: { selectedAreas: string[]; onClose: (ids: string[]) => void }
  filterFacilityModal: { selectedFacilities: string[]; onClose: (ids: string[]) => void }
}

export const componentsRoutes: Screens<keyof ComponentsRoutes> = {
  rumoraWebView: {
    screen: UnbuiltScreen,
    options: Layout.isAndroid ? { animation: 'none' } : fromRight,
    initialParams: { autoTriggerOnClose: true },
  },
  contractModal: { screen: UnbuiltScreen },
  rumoraSelectionModal: {
    screen: UnbuiltScreen,
    initialParams: { itemList: [], selectedIndex: -1, placeholder: 'common.noResults' },
  },
  guestModal: { screen: UnbuiltScreen },
  durationModal: {
    screen: UnbuiltScreen,
    initialParams: { maxDuration: MAX_DURATION, selectedDuration: DEFAULT_SELECTED_DURATION, durationType: 'year' },
  },
  filterBuildingModal: { screen: UnbuiltScreen },
  filterAreaModal: { screen: UnbuiltScreen },
  filterFacilityModal: { screen: UnbuiltScreen },
}
