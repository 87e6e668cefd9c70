import type { AccommodationListItem, PropertyCard } from '@/search/types'

type Shown = 'name' | 'profilePicture' | 'isWishlist' | 'distance' | 'propertyManagementType'

type MayLack =
  | 'galleryImage'
  | 'propertyTheme'
  | 'displayUniqueness'
  | 'promo'
  | 'badge'
  | 'rating'
  | 'rooms'
  | 'sellType'
  | 'minimumStay'
  | 'monthlyMinimumStay'
  | 'availStartDate'

/** A property as a listing card reads it. What it lacks takes no room. */
export interface ListingProperty extends Pick<PropertyCard, Shown>, Partial<Pick<AccommodationListItem, MayLack>> {
  /** In any letter case. */
  propertyType: string
  area?: { name: string }
  building?: { name: string } | null
}
