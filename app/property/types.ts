import type { ListingPrice, PropertyRecord } from '@/search/types'

/** The property that was opened, as its opener knows it; the two names lead to its record. */
export interface SelectedAccommodation {
  urlName?: string
  city?: { urlName: string }
  /** Opened among the results of a search. */
  fromSearch?: boolean
}

type ListedField =
  | '_id'
  | 'genId'
  | 'name'
  | 'urlName'
  | 'city'
  | 'propertyType'
  | 'propertyManagementType'
  | 'sellType'
  | 'rating'
  | 'badge'
  | 'profilePicture'
  | 'distance'
  | 'displayPrice'
  | 'displayMonthlyPrice'
  | 'displayYearlyPrice'

/** A property as short lists carry it. */
export interface ListedProperty extends Pick<PropertyRecord, ListedField> {
  area?: { name: string }
  building?: { name: string } | null
  /** Of hotel-network properties. */
  expediaId?: string
}

/** A property that was looked at before, with the texts of its card. */
export interface RecentProperty extends Omit<ListedProperty, 'distance' | 'profilePicture'> {
  distance: string | null
  profilePicture: string
  price: ListingPrice
  isWishlist: boolean
  isExpedia: boolean
}

/** A property of a home list; each section reads the rest of its record. */
interface HomeProperty {
  _id: string
}

/** One city tab of a home list. */
export interface HomeCityGroup {
  _id: string
  name: string
  hotels: HomeProperty[]
  status: string
  priority: number
}

/** How deals arrive: by the name of their city group. */
export type DealMap = Record<string, { _id: string; properties?: HomeProperty[] }>
