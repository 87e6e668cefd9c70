import type { FilterOption, Named } from '@/core/types'
import type { PhotoSizes, SaleRecord, SaleHome } from '@/homes/types'
import type { SearchLocation, SortType } from '@/search/types'

/** A destination where homes are for sale. */
export interface BuySellLocation {
  id: string
  name: string
  propertiesNearby: number
  category: string
  urlName: string
}

/** A search for homes to buy. An empty list of types means all. */
export interface BuySellSearchParams {
  location: SearchLocation | null
  /** Any of "studio", "1", "2" and "3". The last one means three or more bedrooms. */
  selectedUnitTypes: string[]
  selectedPropertyTypes: string[]
  /** Values of `Furnishing`, but a link can contain others. */
  selectedSellTypes: string[]
  /** Any of "fixed" and "negotiable". */
  selectedPriceTypes: string[]
}

/** The filter and sort order of the results. Prices are in rupiah, and 0 means that there is no limit. */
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

/** The lowest and the highest price of the results. */
export interface SaleFilterCap {
  minPrice?: number
  maxPrice?: number
}

/** The data of a home's card. */
export interface BuySellListItem extends FilterOption, Pick<SaleRecord, 'genId' | 'floor' | 'tower'> {
  /** The record that the card was made from. */
  record: SaleRecord
  profilePicture: string
  /** For example "Apartment". */
  propertyType: string
  sellType: 'Full Furnished' | 'Semi-Furnished' | 'Unfurnished'
  rooms: { unitType?: number; numberOfBathroom?: number; size?: number | string }[]
  area: FilterOption
  building: FilterOption | null
  city: FilterOption
  /** In the selected currency. Empty if the home is sold. */
  price: string
  isFixedPrice: boolean
}

/** The home whose page is open, with the data known from its card. */
export interface SelectedSaleProperty extends Partial<Omit<SaleRecord, 'city'>> {
  city?: Partial<Named> & { urlName?: string }
}

export interface PicturedName {
  name: string
  image?: PhotoSizes
}

/** The full record of a home for sale. */
export interface BuySellProperty extends Named, SaleHome {
  urlName: string
  /** The id of the same home on the main backend. */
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

/** A bank that offers mortgages. */
export interface KPRBank {
  bankName: string
  /** The lowest down payment in percent of the price. 0 if missing. */
  minDPPercentage?: number
  /** Interest in percent per year. A missing value means 0. */
  interestRates: { value?: number; label: string }[]
}
