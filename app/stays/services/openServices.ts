import { NavigationService } from '@/core/navigation'
import { i18n } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'

import type { BookingView } from '../bookingView'

/** Opens the screen for ordering services during a booked stay. Returns whether it was opened. */
export function openServices({ id, type = 'booking', booking }: BookingView): boolean {
  if (booking) return NavigationService.navigate('addOnServices', { id, type })
  askUser({ title: i18n.t('stay.notBooked') })
  return false
}
