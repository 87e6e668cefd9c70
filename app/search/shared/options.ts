import { DEFAULT_SELECTED_GUEST, SORT_TYPE, type StayDurationType } from '@/core/constants'
import type { PlainTextKey } from '@/core/texts/i18n'

import type { AppliedFilter, Provider, SearchPropertyType } from '../types'

/** Prices in the filters change in steps of this many rupiah. */
export const DEFAULT_PRICE_STEP = 100_000
export const PRICE_FILTER_STEP_COUNT = 100_000

export const knownStayTypes: StayDurationType[] = ['daily', 'monthly', 'yearly']
export const knownPropertyTypes: SearchPropertyType[] = ['apartment', 'house', 'villa', 'room', 'others']

/** The maximum numbers of guests for a daily stay, and the maximum age of a child. */
export const MAX_ADULTS = 14
export const MAX_CHILDREN = 6
export const MAX_AGE = 17

/** A filter that restricts nothing. */
export const noFilter: AppliedFilter = {
  sortType: SORT_TYPE.DEFAULT,
  filterAccommodationName: '',
  filterInstant: false,
  selectedPrice: [0, 0],
  selectedPropertyOptions: [],
  selectedProvider: 'all',
  selectedAreas: [],
  selectedBuildings: [],
  selectedFacilities: [],
  selectedUnitFacilities: [],
  guestsFilter: DEFAULT_SELECTED_GUEST,
}

const named = (...texts: string[]) => texts.map(text => ({ value: text, text }))

const badge = (name: string) => ({ value: `RUMORA ${name.toUpperCase()}`, text: `Rumora ${name}` })

const bedrooms = (count: number) => ({ value: String(count), text: count === 1 ? '1 Bedroom' : `${count} Bedrooms` })

const propertyOptions: { value: string; text: PlainTextKey }[] = [
  { value: 'inPromotion', text: 'propertyOptions.inPromotion' },
  { value: 'noMinStay', text: 'propertyOptions.noMinStay' },
]

const providers: { value: Provider; text: PlainTextKey }[] = [
  { value: 'all', text: 'common.showAll' },
  { value: 'rpm', text: 'providers.rpm' },
  { value: 'rtr', text: 'providers.rtr' },
]

export const filterOptions = {
  propertyOptions,
  providers,
  unitTypes: [...named('Studio'), ...Array.from({ length: 10 }, (_, index) => bedrooms(index + 1))],
  badges: ['Certified', 'Standard', 'Deluxe', 'Premium'].map(badge),
  roomTypes: named('Private Room', 'Entire House / Apartment', 'Shared Room', 'Co Living Space'),
  propertyTypes: named('Apartment', 'House', 'Villa', 'Hotel', 'Hostel', 'Guesthouse', 'Room'),
}
