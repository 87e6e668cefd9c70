import type { AccommodationListItem, HomeCard } from '@/search/types'

type Shown = 'name' | 'propertyType' | 'profilePicture' | 'isWishlist' | 'distance'

/** A home as a listing card reads it. What it lacks takes no room. */
export type ListingProperty = Pick<HomeCard, Shown> & Partial<AccommodationListItem>
