import { addDays, type Day } from '@/core/day'

interface ServicedStay {
  checkin: Day
  checkout: Day
}

/** The last minute of the day at which a visit for the next day can be ordered: nine in the evening. */
const LAST_ORDER_MINUTE = 21 * 60

/** The days on which a visit is possible: */
export const visitWindow = (stay: ServicedStay, today: Day) => windowFrom(addDays(today, 1), stay)

/** The same for air conditioners, whose cleaning takes a day's notice late in the evening. */
export const acWindow = (stay: ServicedStay, today: Day, minute: number) =>
  windowFrom(addDays(today, stay.checkin <= today && minute > LAST_ORDER_MINUTE ? 2 : 1), stay)

function windowFrom(earliest: Day, { checkin, checkout }: ServicedStay) {
  const [dayAfter, maxDate] = [addDays(checkin, 1), addDays(checkout, -1)]
  const minDate = dayAfter > earliest ? dayAfter : earliest
  return minDate <= maxDate ? { minDate, maxDate } : undefined
}
