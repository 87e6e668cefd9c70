import type { BookingView } from '../selectors'
import type { BookingRecord } from '../types'

/** Whether the form of the online check-in is open, where the guest says when they come and go. */
export const canCheckIn = (booking?: BookingRecord) =>
  booking?.status?.toLowerCase() === 'approved' && booking.rpmCheckinStatus === 1

/** Whether the stay includes the internet: by the room, as a fee or with a rented modem. */
export function hasInternet({ hotelRoom, additionalFees = [], is_rent_modem }: Partial<BookingRecord> = {}): boolean {
  const note = hotelRoom?.monthlyGeneratedNotes?.find(({ name }) => name === 'Internet')
  const isFee = additionalFees.some(({ title }) => title?.toLowerCase().includes('internet'))
  return note?.value === 'true' || isFee || is_rent_modem === 1
}

/** Whether a stay may go on; those in the hotel network never do. */
export const canExtend = ({ booking, extendable, network }: BookingView) =>
  booking !== undefined && extendable === true && !network
