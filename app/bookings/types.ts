/** Names a booking, or the bid that may become one. */
export interface BookingRef {
  bidId: string
  bookingId?: string
  type: 'bid' | 'booking'
  orderId?: string
}

/** What the online check-in begins with. */
export interface CheckinDetail {
  booking: { genId: string }
}
