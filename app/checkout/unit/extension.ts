import { listOf } from '@/core/http/result'
import type { ExtendableBooking } from '@/property/types'
import type { SearchParams } from '@/search/types'

export interface Extension {
  /** The bookings that the guest can extend, or only the one that the stay already extends. */
  bookings: ExtendableBooking[]
  /** The id of the booking that the stay extends. */
  parentBookingId: string | null
}

/**
 * Finds the booking that a stay extends: the chosen booking, or the user's only booking in this home if the stay begins
 * on its check-out day.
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

/** The ids of the booking's add-ons, which an extension keeps. */
export const carriedAddOns = ({ additionalFees }: ExtendableBooking) =>
  listOf(additionalFees).flatMap(({ itemName, type, hotelAdditionalItemId: id }) =>
    itemName && type === 'Additional Item' && id ? [id] : [],
  )
