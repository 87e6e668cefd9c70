import { lazyScreen } from '@/components/lazyScreen'
import type { StayDurationType } from '@/core/constants'
import type { Screens } from '@/core/navigation'
import type { Day } from '@/core/time/day'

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
        /** Where the form was opened, which decides what "Find" opens. By default the results. */
        from?: 'exploreScreen' | 'unitListScreen'
        /** Called when the unit list has to use the changed stay. */
        onChange?: () => void
        blacklist?: HideableField[]
        availableDates?: Day[]
        selectedStayDurationType?: StayDurationType
        selectedPropertyTypes?: SearchPropertyType
        /** The address of the results that the form changes, so that it still shows their search after a reload. */
        query?: string
        showTour?: boolean
        /** The events of the guided tour. */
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
