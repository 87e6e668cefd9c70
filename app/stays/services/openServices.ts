import { NavigationService } from '@/core/navigation'
import { i18n } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'

import type { BookingView } from '../selectors'

/** Opens what can be ordered during a stay, which has to be booked for it. Returns whether it was opened. */
export function openServices({ bidId, bookingId, type = 'booking', hotel, booking }: BookingView): boolean {
  if (!booking) {
    askUser({ title: i18n.t('stay.notBooked') })
    return false
  }
  const { stayDurationType, rpmReservationId } = booking
  return NavigationService.navigate('addOnServices', {
    data: { bidId, bookingId, type, hotel, booking: { stayDurationType, rpmReservationId } },
    onClose: () => void NavigationService.goBack(),
  })
}
