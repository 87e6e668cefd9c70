import { fromRight, type Screens } from '@/core/navigation'
import type { PlainTextKey } from '@/core/texts/i18n'

import { lazyScreen } from './lazyScreen'
import { Layout } from './looks/StyleConstants'

type SelectionItem = string | { text: string; disabled?: boolean; accessibilityLabel?: string }

export type ComponentsRoutes = {
  rumoraWebView: {
    title?: string
    webViewURL?: string
    /** The path on Rumora's website at which the screen closes. */
    returnPath?: string
    onClose?: () => void
    /** Calls `onClose` when the user leaves the screen. */
    autoTriggerOnClose?: boolean
    handleNavigationStateChange?: (state: { url: string; loading: boolean; canGoBack: boolean }) => void
    onSuccess?: () => void
  }
  contractModal: { title: string; url: string; callback?: () => void }
  rumoraSelectionModal: {
    title: PlainTextKey
    itemList: SelectionItem[]
    selectedIndex?: number
    onSelect?: (index: number) => void
    canBeFiltered?: boolean
    filterPlaceholder?: string
    /** The message for an empty `itemList`. */
    placeholder?: PlainTextKey
    initialListSize?: number
  }
  guestModal: {
    maxGuests: number
    selectedGuest?: number
    /** Has to close the screen, because the screen does not close by itself. */
    onSelectGuest: (count: number) => void
  }
  durationModal?: {
    durationType?: 'month' | 'year'
    minDuration?: number
    maxDuration?: number
    /** Offers these numbers of months or years: 4 to 12, and 24. */
    universal?: boolean
    /** Offers exactly these durations, and ignores `minDuration`, `maxDuration` and `universal`. */
    durationOptions?: number[]
    selectedDuration?: number
    onSelectDuration?: (count: number) => void
  }
}

export const componentsRoutes: Screens<keyof ComponentsRoutes> = {
  rumoraWebView: {
    screen: lazyScreen(() => import('./screens/RumoraWebView')),
    options: Layout.isAndroid ? { animation: 'none' } : fromRight,
    initialParams: { autoTriggerOnClose: true },
  },
  contractModal: { screen: lazyScreen(() => import('./screens/ContractModal')) },
  rumoraSelectionModal: { screen: lazyScreen(() => import('./screens/RumoraSelectionModal')) },
  guestModal: { screen: lazyScreen(() => import('./screens/GuestModal')) },
  durationModal: { screen: lazyScreen(() => import('./screens/DurationModal')) },
}

declare module '@/core/navigation' {
  interface AllRoutes extends ComponentsRoutes {}
}
