import type { FilterOption, Named } from '@/core/types'
import type { PhotoSizes, SaleRecord, SaleHome } from '@/homes/types'
import type { SearchLocation, SortType } from '@/search/types'

/** A destination of the for-sale search. */
export interface BuySellLocation {
  id: string
  name: string
  propertiesNearby: number
  category: string
  urlName: string
}

/** A search for homes to buy. An empty list means that all kinds are wanted. */
export interface BuySellSearchParams {
  location: SearchLocation | null
  /** "studio", "1", "2" and "3" for three or more. */
  selectedUnitTypes: string[]
  selectedPropertyTypes: string[]
  /** Values of `Furnishing`, but a link can contain others. */
  selectedSellTypes: string[]
  /** "fixed" and "negotiable" */
  selectedPriceTypes: string[]
}

/** What sorts and narrows the list. Prices are rupiah, 0 is an open end. */
export interface AppliedSaleFilter {
  sortType: SortType
  selectedPrice: [lowest: number, highest: number]
  selectedFacilities: string[]
}

interface SalePicture {
  _id?: string
  c_url?: string
  c_largeUrl?: string
}

/** The lowest and the highest price of the search. */
export interface SaleFilterCap {
  minPrice?: number
  maxPrice?: number
}

/** The data of a card of a home for sale. */
export interface BuySellListItem extends FilterOption, Pick<SaleRecord, 'genId' | 'floor' | 'tower'> {
  /** The record from which the card was made, for actions. */
  record: SaleRecord
  profilePicture: string
  /** "Apartment" */
  propertyType: string
  sellType: 'Full Furnished' | 'Semi-Furnished' | 'Unfurnished'
  rooms: { unitType?: number; numberOfBathroom?: number; size?: number | string }[]
  area: FilterOption
  building: FilterOption | null
  city: FilterOption
  /** In the selected currency; empty for a home that has been sold. */
  price: string
  isFixedPrice: boolean
}

/** The home whose page is open, with the data that its card had. */
export interface SelectedSaleProperty extends Partial<Omit<SaleRecord, 'city'>> {
  city?: Partial<Named> & { urlName?: string }
}

export interface PicturedName {
  name: string
  image?: PhotoSizes
}

/** A home for sale as its page shows it. */
export interface BuySellProperty extends Named, SaleHome {
  urlName: string
  /** Id of the same unit on the main backend. */
  hotelId?: string
  city?: Partial<Named>
  landSize?: number
  floorAmount?: number
  /** In watts. */
  electricalPower?: number
  propertyOrientation?: string
  certification?: string
  marketType?: string
  building?: { name?: string; facilities?: PicturedName[] }
  facilities?: PicturedName[]
  furnitures?: PicturedName[]
  profilePicture?: SalePicture
  galleries?: SalePicture[]
  photo360?: unknown
  videoLink?: string
  developerLogo?: string
  latitude?: number
  longitude?: number
}

/** A bank that offers loans for a home. */
export interface KPRBank {
  bankName: string
  /** The smallest down payment, in percent of the price. When missing it is 0, like a missing rate. */
  minDPPercentage?: number
  /** In percent a year. */
  interestRates: { value?: number; label: string }[]
}
