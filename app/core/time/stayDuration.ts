import type { Translate } from '../texts/i18n'
import { dateOf, daysBetween, monthOf, moveToMonth, yearOf, type Day } from './day'

/** If more than this number of days remain after the last full month, they count as another month. */
const MAX_DAYS = 24

export interface StayDuration {
  numberOfMonths: number
  numberOfDays: number
}

/** Returns the length of a stay in calendar months and remaining days. Also accepts days as "YYYY-MM-DD". */
export function calculateStayDuration(checkin: Day, checkout: Day): StayDuration {
  const from = checkin.replaceAll('-', '')
  const to = checkout.replaceAll('-', '')
  if (to <= from) return { numberOfMonths: 0, numberOfDays: 0 }

  const months = 12 * (yearOf(to) - yearOf(from)) + monthOf(to) - monthOf(from)
  const inYear = moveToMonth(from, yearOf(to), monthOf(from))
  const isMonthFull = dateOf(to) >= dateOf(moveToMonth(inYear, yearOf(to), monthOf(to)))
  const fullMonths = isMonthFull ? months : months - 1
  const days = daysBetween(moveToMonth(inYear, yearOf(to), monthOf(to) - (isMonthFull ? 0 : 1)), to)
  return days > MAX_DAYS
    ? { numberOfMonths: fullMonths + 1, numberOfDays: 0 }
    : { numberOfMonths: fullMonths, numberOfDays: days }
}

/**
 * Returns a text such as "1 month 3 nights", or "1 Month 3 Nights" with `isCapitalised`. Returns "" for a stay without
 * nights.
 */
export function stayLength({ numberOfMonths, numberOfDays }: StayDuration, t: Translate, isCapitalised = false) {
  const months = numberOfMonths > 0 && t(isCapitalised ? 'common.Months' : 'common.months', { count: numberOfMonths })
  const nights = numberOfDays > 0 && t(isCapitalised ? 'common.Nights' : 'common.nights', { count: numberOfDays })
  return [months, nights].filter(Boolean).join(' ')
}
