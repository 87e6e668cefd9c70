import { SORT_TYPE } from '@/core/constants'
import type { PlainTextKey } from '@/core/texts/i18n'
import { filterOptions } from '@/search/shared/options'

import type { SaleFilter } from './types'

const { providers, badges, roomTypes, propertyTypes } = filterOptions

/** What there is to choose from. */
export const saleFilterOptions = {
  providers,
  badges,
  roomTypes,
  propertyTypes,
  unitTypes: filterOptions.unitTypes.filter(({ value }) => value !== 'Studio'),
  priceTypes: [
    { value: 'fixed', text: 'buySell.fixedPrice' },
    { value: 'negotiable', text: 'buySell.negotiablePrice' },
  ] satisfies { value: string; text: PlainTextKey }[],
}

/** What a new filter replaces. */
export const noChoices = {
  sortType: SORT_TYPE.DEFAULT,
  selectedPrice: [0, 0],
  selectedRoomTypes: [],
  selectedUnitTypes: [],
  selectedPropertyTypes: [],
  selectedAreas: [],
  selectedBuildings: [],
  selectedFacilities: [],
} satisfies Partial<SaleFilter>

export const noFilter: SaleFilter = {
  ...noChoices,
  filterAccommodationName: '',
  filterInstant: false,
  selectedProvider: 'all',
  selectedBadges: [],
}
