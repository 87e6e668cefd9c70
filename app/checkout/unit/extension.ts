import type { ExtendableBooking } from '@/property/types'
import type { SearchParams } from '@/search/types'

export interface Extension {
  /** The bookings that could be extended, or the one that is. */
  bookings: ExtendableBooking[]
  /** The one that the stay extends. */
  parentBookingId: string | null
}

/**
 * Finds the booking that a stay extends: the chosen one, or the user's only booking here when the stay begins on its
 * last day.
 */
export function findExtension(
  bookings: ExtendableBooking[],
  { parentBookingId, checkInDate }: Pick<SearchParams, 'parentBookingId' | 'checkInDate'>,
): Extension {
  const extended = bookings.find(({ _id }) => _id === parentBookingId)
  if (extended) return { bookings: [extended], parentBookingId }
  const [only, ...others] = bookings
  const isNext = only?.formattedCheckoutDate === checkInDate && others.length === 0
  return { bookings, parentBookingId: isNext ? only._id : null }
}

/** The ids of the services that continue in an extension. */
export const carriedAddOns = ({ additionalFees = [] }: ExtendableBooking) =>
  additionalFees.flatMap(({ itemName, type, hotelAdditionalItemId: id }) =>
    itemName && type === 'Additional Item' && id ? [id] : [],
  )
