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
        /** The screen that opened the form. If it is the unit list, the form only changes the stay and then closes. */
        from?: 'exploreScreen' | 'unitListScreen'
        /** Called after the stay of the unit list has changed. */
        onChange?: () => void
        blacklist?: HideableField[]
        availableDates?: Day[]
        selectedStayDurationType?: StayDurationType
        selectedPropertyTypes?: SearchPropertyType
        /**
         * The query string of the results from which the form was opened. After a browser reload, the search is read
         * from it.
         */
        query?: string
        showTour?: boolean
        tourEvents?: { removeAllListeners: (event: 'stop') => void }
      }
    | undefined
  autocompleteModal: DestinationPickerParams
  newAutocompleteModal: DestinationPickerParams & {
    /** Keeps the picker open after a selection, because the caller opens the next screen itself. */
    dontGoBack?: boolean
  }
}

export const searchRoutes: Screens<keyof SearchRoutes> = {
  searchModal: {
    screen: lazyScreen(() => import('./form/SearchModal')),
    urlParams: ['from', 'selectedStayDurationType', 'selectedPropertyTypes', 'query'],
  },
  autocompleteModal: { screen: lazyScreen(() => import('./destinations/AutocompleteModal')) },
  newAutocompleteModal: { screen: lazyScreen(() => import('./destinations/NewAutocompleteModal')) },
}

declare module '@/core/navigation' {
  interface AllRoutes extends SearchRoutes {}
}
