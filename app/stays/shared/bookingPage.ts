import type { BookingRef } from '../types'

/** The parameters of the route "bookingDetail" for a booking, or for the bid that may become one. */
export const bookingPage = ({ bidId, bookingId = '', type, fromScreen }: BookingRef) => ({
  id: bidId || bookingId,
  type,
  fromScreen,
})
