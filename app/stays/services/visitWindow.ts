import { addDays, type Day } from '@/core/day'

interface Stay {
  checkin: Day
  checkout: Day
}

/** After nine in the evening nobody can be sent on the next day any more. */
const LAST_MINUTE = 21 * 60

/** The days on which somebody can come: from the day after the check-in, or tomorrow, to the one before the check-out. */
export function visitWindow({ checkin, checkout }: Stay, today: Day) {
  const [dayAfter, tomorrow] = [addDays(checkin, 1), addDays(today, 1)]
  return { minDate: dayAfter > tomorrow ? dayAfter : tomorrow, maxDate: addDays(checkout, -1) }
}

/** The same for air conditioners, whose cleaning takes a day's notice late in the evening. */
export function acWindow(stay: Stay, today: Day, minute: number) {
  const isLate = stay.checkin <= today && minute > LAST_MINUTE
  const { minDate, maxDate } = visitWindow(stay, today)
  return { minDate: isLate ? addDays(today, 2) : minDate, maxDate }
}
