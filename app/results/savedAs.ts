import type { WishlistEntry } from '@/account/types'

import type { ListedHome } from './rows'

/** A home of the list as the wishlist keeps it, so that it shows there at once. */
export const savedAs = (property: ListedHome): WishlistEntry => ({
  ...property,
  _id: property.id,
  displayPrice: property.price.directBookPrice,
  displayCapacity: property.roomCapacity,
  displayMaxCapacity: property.maxCapacity,
})
