import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { requestActiveBooking } from '@/stays/actions'
import type { Bid } from '@/stays/shared/bid'
import { bookingPage } from '@/stays/shared/bookingPage'
import type { BookingRef } from '@/stays/types'

import { bookingIdOf } from '../selectors'

/** Where the money of a bid leads: to its booking, or to the bid as long as there is none. */
export function paidStay(bid: Bid, isBooked = Boolean(bid.bookingGenId)): BookingRef {
  const bookingId = isBooked ? bookingIdOf(bid) : undefined
  return {
    bidId: bookingId ?? bid._id ?? '',
    type: bookingId ? 'booking' : 'bid',
    orderId: bid.orderId,
    fromScreen: 'payment',
  }
}

export const openMyBookings = () =>
  void openFromAnywhere(() => NavigationService.navigate('app', { screen: 'My Bookings' }))

/** What follows a payment must not be dropped because something else has just been opened. */
async function openFromAnywhere(open: () => boolean) {
  while (!open()) await NavigationService.waitFor('navigate')
}

/** Shows what a guest has paid for. From there the way back leads to all bookings. */
export const openStay = (data: BookingRef) =>
  openFromAnywhere(() => NavigationService.navigate('bookingDetail', { ...bookingPage(data), onClose: openMyBookings }))

/** Thanks for the money that has come, and shows what it has bought. */
export const showPaidStay =
  (bid: Bid): AppThunk<Promise<void>> =>
  async dispatch => {
    void dispatch(requestActiveBooking())
    await openStay(paidStay(bid))
    DropdownHolder.alert('success', i18n.t('paymentPage.paySuccess'))
  }
