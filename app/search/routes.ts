import { lazyScreen } from '@/components/lazyScreen'
import type { StayDurationType } from '@/core/constants'
import type { Day } from '@/core/day'
import type { Screens } from '@/core/navigation'

import type { SearchLocation, SearchPropertyType } from './types'

export type HideableField = 'destination' | 'propertyType' | 'sellType' | 'unitType' | 'flexibleDate'

interface DestinationPickerParams {
  keyword: string
  stayDurationType?: StayDurationType
  onSelectLocation: (location: SearchLocation) => void
}

export type SearchRoutes = {
  searchModal:
    | {
        /** Decides where "Find" leads; without it, to the results. */
        from?: 'exploreScreen' | 'unitListScreen'
        /** What the unit list does with the changed stay. */
        onChange?: () => void
        blacklist?: HideableField[]
        availableDates?: Day[]
        selectedStayDurationType?: StayDurationType
        selectedPropertyTypes?: SearchPropertyType
        /** The address of the results that the form changes, so that it still shows their search after a reload. */
        query?: string
        showTour?: boolean
        /** Tells of the tour that the opener of the form is on. */
        tourEvents?: { removeAllListeners: (event: 'stop') => void }
      }
    | undefined
  autocompleteModal: DestinationPickerParams
  newAutocompleteModal: DestinationPickerParams & {
    /** Whether the picker stays open after a choice, because its opener opens the next screen. */
    dontGoBack?: boolean
  }
}

export const searchRoutes: Screens<keyof SearchRoutes> = {
  searchModal: {
    screen: lazyScreen(() => import('./form/SearchModal')),
    address: ['from', 'selectedStayDurationType', 'selectedPropertyTypes', 'query'],
  },
  autocompleteModal: { screen: lazyScreen(() => import('./destinations/AutocompleteModal')) },
  newAutocompleteModal: { screen: lazyScreen(() => import('./destinations/NewAutocompleteModal')) },
}

declare module '@/core/navigation' {
  interface AllRoutes extends SearchRoutes {}
}
