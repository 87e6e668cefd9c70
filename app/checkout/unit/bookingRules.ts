import type { Locale, Translate } from '@/core/texts/i18n'
import { WEEKDAY_NAMES, weekdayOf } from '@/core/time/day'
import { calculateStayDuration } from '@/core/time/stayDuration'
import type { PricedRoom } from '@/property/types'
import type { SearchParams } from '@/search/types'

interface Obstacle {
  reason: string
  /** The automation label of the message. */
  label: string
}

type WantedStay = Pick<SearchParams, 'checkInDate' | 'checkOutDate' | 'nights' | 'stayDurationType' | 'parentBookingId'>

/** Returns why a unit cannot be booked for a stay, or undefined when it can. */
export function findObstacle(room: PricedRoom, stay: WantedStay, t: Translate, locale: Locale): Obstacle | undefined {
  const { notAvailableForCheckInDay: closed = [] } = room
  if (closed.includes(weekdayOf(stay.checkInDate))) {
    const days = closed.map(day => WEEKDAY_NAMES[locale][day]).join(', ')
    return { reason: t('propPage.checkInNotAllowedOn', { days }), label: 'not-allowed-checkin' }
  }
  if (!isTooShort(room, stay)) return undefined

  const { minimumStay = 1, monthlyMinimumStay = 1 } = room
  const isInMonths = monthlyMinimumStay > 1
  const least = isInMonths
    ? t('common.months', { count: monthlyMinimumStay })
    : t('common.nights', { count: minimumStay })
  return {
    reason: `${t('unitDetailPage.minStay')} ${least}`,
    label: isInMonths ? 'monthly-minimum-stay' : 'daily-minimum-stay',
  }
}

/** Long stays are compared by months, because three months can have fewer nights than a minimum stay of 90. */
function isTooShort(
  { minimumStay = 1, monthlyMinimumStay = 1, bypassMinimumStay }: PricedRoom,
  stay: WantedStay,
): boolean {
  if (bypassMinimumStay || stay.parentBookingId || stay.nights >= minimumStay) return false
  const { numberOfMonths } = calculateStayDuration(stay.checkInDate, stay.checkOutDate)
  const isLong = stay.stayDurationType !== 'daily' && monthlyMinimumStay > 1 && numberOfMonths >= monthlyMinimumStay
  return !isLong
}
