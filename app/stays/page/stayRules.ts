import { listOf } from '@/core/http/result'

import type { BookingView } from '../bookingView'
import type { BookingRecord } from '../types'

/** Whether the guest can use the online check-in. */
export const canCheckIn = (booking?: BookingRecord) =>
  booking?.status?.toLowerCase() === 'approved' && booking.rpmCheckinStatus === 1

/** Whether the stay has internet: included in the room, for a fee, or through a rented modem. */
export function hasInternet({ hotelRoom, additionalFees, is_rent_modem }: Partial<BookingRecord> = {}): boolean {
  const note = listOf(hotelRoom?.monthlyGeneratedNotes).find(({ name }) => name === 'Internet')
  const isFee = listOf(additionalFees).some(({ title }) => title?.toLowerCase().includes('internet'))
  return note?.value === 'true' || isFee || is_rent_modem === 1
}

/** Whether a stay can be extended. Stays in partner hotels cannot. */
export const canExtend = ({ booking, extendable, network }: BookingView) =>
  booking !== undefined && extendable === true && !network
