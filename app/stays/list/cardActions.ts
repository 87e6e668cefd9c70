import { fetchUserData } from '@/account/actions'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { NavigationService, routeNameRef } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'

import { openPayment } from '../bills/stayPayment'
import { extendStay } from '../extend/openStayHome'
import type { BookingItem } from '../selectors'

/** Opens the page of a booking or an order. On its last day, a booked stay already counts as past. */
export function openItem({ _id, bookingId, bidId, type, booking, formattedCheckoutDate = '' }: BookingItem) {
  const isOver = booking !== undefined && formattedCheckoutDate <= clock.today()
  return isOver
    ? NavigationService.navigate('bookingHistoryDetail', { id: bookingId || _id })
    : NavigationService.navigate('bookingDetail', { id: bidId || bookingId || _id, type })
}

export function showDoorCode({ booking }: BookingItem) {
  RumoraSwipeModal.show({
    name: 'Information',
    title: i18n.t('myBookings.doorCode'),
    style: { height: 200 },
    html: i18n.t('myBookings.doorCodeInformation', { doorCode: booking?.rpmRoomKey ?? '' }),
  })
}

/** Opens the page on which an order is paid, unless the guest has left the list meanwhile. */
export const payItem =
  ({ genId, paymentType }: BookingItem): AppThunk<Promise<void>> =>
  async dispatch => {
    const screen = routeNameRef.current
    await dispatch(fetchUserData())
    if (routeNameRef.current !== screen) return
    openPayment({ paymentType, bidGenId: genId })
  }

export const extendItem = ({ hotel, bookingId, formattedCheckoutDate: checkout, booking }: BookingItem): AppThunk =>
  checkout
    ? extendStay({
        hotel,
        bookingId,
        checkout,
        stayDurationType: booking?.stayDurationType,
        numberOfGuests: booking?.numberOfGuests,
      })
    : () => undefined
