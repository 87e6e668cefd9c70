import type { SearchLocation } from '@/search/types'

/** A destination of the for-sale search. */
export interface BuySellLocation {
  id: string
  name: string
  propertiesNearby: number
  category: string
  urlName: string
}

export interface Facility {
  _id: string
  name: string
}

/** A search for homes to buy; in its lists none means all. */
export interface BuySellSearchParams {
  location: SearchLocation | null
  selectedUnitTypes: string[]
  selectedPropertyTypes: string[]
  selectedSellTypes: string[]
  selectedPriceTypes: string[]
}

/** Names the home that its page shows. */
export interface SelectedSaleProperty {
  urlName?: string
  city?: { urlName: string }
}

export interface BuySellProperty {
  _id: string
  name: string
  status: 'active' | 'new' | 'sold'
}
