import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { requestActiveBooking } from '@/stays/actions'
import type { Bid } from '@/stays/shared/bid'

import { bookingIdOf } from '../selectors'

export const openMyBookings = () =>
  void openFromAnywhere(() => NavigationService.navigate('app', { screen: 'My Bookings' }))

/** Waits until a navigation is possible, so that the screen after a payment always opens. */
async function openFromAnywhere(open: () => boolean) {
  while (!open()) await NavigationService.waitFor('navigate')
}

/**
 * Shows what a guest pays for: its booking, or the bid as long as there is none. From there the way back leads to all
 * bookings.
 */
export function openStay(bid: Bid) {
  const bookingId = bookingIdOf(bid)
  const page = { id: bookingId ?? bid._id ?? '', type: bookingId ? 'booking' : 'bid', fromScreen: 'payment' } as const
  return openFromAnywhere(() => NavigationService.navigate('bookingDetail', page))
}

/** Shows a message about the successful payment, and opens the stay. */
export const showPaidStay =
  (bid: Bid): AppThunk<Promise<void>> =>
  async dispatch => {
    void dispatch(requestActiveBooking())
    await openStay(bid)
    DropdownHolder.alert('success', i18n.t('paymentPage.paySuccess'))
  }
