import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { requestActiveBooking } from '@/stays/actions'
import type { Bid } from '@/stays/shared/bid'

import { bookingIdOf } from '../selectors'

export const openMyBookings = () =>
  void openFromAnywhere(() => NavigationService.navigate('app', { screen: 'My Bookings' }))

/** Repeats a navigation until it succeeds, because the screen after a payment must always open. */
async function openFromAnywhere(open: () => boolean) {
  while (!open()) await NavigationService.waitFor('navigate')
}

/** Opens the booking of a bid, or the bid itself if it is not booked yet. "Back" then leads to "My Bookings". */
export function openStay(bid: Bid) {
  const bookingId = bookingIdOf(bid)
  const page = { id: bookingId ?? bid._id ?? '', type: bookingId ? 'booking' : 'bid', fromScreen: 'payment' } as const
  return openFromAnywhere(() => NavigationService.navigate('bookingDetail', page))
}

/** Opens the stay, with a message that the payment has succeeded. */
export const showPaidStay =
  (bid: Bid): AppThunk<Promise<void>> =>
  async dispatch => {
    void dispatch(requestActiveBooking())
    await openStay(bid)
    DropdownHolder.alert('success', i18n.t('paymentPage.paySuccess'))
  }
