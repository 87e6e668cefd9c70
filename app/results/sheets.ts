import { lazySheet } from '@/components/lazyScreen'
import type { Sheets } from '@/components/overlays/RumoraSwipeModal'
import type { StayDurationType } from '@/core/constants'
import type { Day } from '@/core/time/day'
import type { AppliedFilter } from '@/search/types'

interface SheetOption {
  value: string
  text: string
}

interface Guests {
  adult: number
  /** The age of each child; -1 until it is chosen. */
  childAges: number[]
}

type TakeValues = (values: string[]) => void

export interface ResultsSheets {
  GuestSearchBox: { data: { initialGuests: Guests }; onSuccess?: (guests: Guests) => void }
  NewDatePicker: {
    data: {
      type?: 'range' | 'single'
      stayDurationType?: StayDurationType
      duration?: number
      checkinDate: Day
      checkoutDate: Day
    }
    onSuccess?: (stay: { checkinDate: Day; checkoutDate: Day; duration: number }) => void
  }
  FurnishedType: {
    data: { sellTypes: SheetOption[]; stayDurationType: StayDurationType; selectedSellTypes: string[] }
    onSuccess?: TakeValues
  }
  UnitType: {
    data: { unitTypes: SheetOption[]; stayDurationType: StayDurationType; selectedUnitTypes: string[] }
    onSuccess?: TakeValues
  }
  PropertyType: {
    data: { propertyTypes: SheetOption[]; stayDurationType: StayDurationType; selectedPropertyTypes: string[] }
    onSuccess?: TakeValues
  }
  SortFilterModal: { onSuccess?: (filter: AppliedFilter) => void }
  /** `onSuccess` receives only the settings that can be changed in the sheet. */
  FilterSwipe: { onSuccess?: (filter: Partial<AppliedFilter>) => void }
  SortSwipe: { onSuccess?: (filter: Partial<AppliedFilter>) => void }
}

const typePickers = () => import('./pickers/TypePickerModals')

export const resultsSheets: Sheets<keyof ResultsSheets> = {
  GuestSearchBox: lazySheet(() => import('./pickers/GuestSearchBoxModal')),
  NewDatePicker: lazySheet(() => import('./pickers/DatePickerModal')),
  FurnishedType: lazySheet(async () => ({ default: (await typePickers()).FurnishedTypeModal })),
  UnitType: lazySheet(async () => ({ default: (await typePickers()).UnitTypeModal })),
  PropertyType: lazySheet(async () => ({ default: (await typePickers()).PropertyTypeModal })),
  SortFilterModal: lazySheet(() => import('./filter/SortFilterModal')),
  FilterSwipe: lazySheet(() => import('./filter/FilterSwipe')),
  SortSwipe: lazySheet(() => import('./filter/SortSwipe')),
}

declare module '@/components/overlays/RumoraSwipeModal' {
  interface SheetContents extends ResultsSheets {}
}
