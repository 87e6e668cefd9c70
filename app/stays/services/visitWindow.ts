import { addDays, type Day } from '@/core/time/day'

interface ServicedStay {
  checkin: Day
  checkout: Day
}

/** The latest time to order the cleaning of air conditioners for the next day, in minutes since midnight. */
const LAST_ORDER_MINUTE = 21 * 60

/** Returns the first and the last day on which a visit is possible, or undefined when there is none. */
export const visitWindow = (stay: ServicedStay, today: Day) => windowFrom(addDays(today, 1), stay)

/** Returns the days on which air conditioners can be cleaned. After 21:00, the next day is no longer possible. */
export const acWindow = (stay: ServicedStay, today: Day, minute: number) =>
  windowFrom(addDays(today, stay.checkin <= today && minute > LAST_ORDER_MINUTE ? 2 : 1), stay)

function windowFrom(earliest: Day, { checkin, checkout }: ServicedStay) {
  const [dayAfter, maxDate] = [addDays(checkin, 1), addDays(checkout, -1)]
  const minDate = dayAfter > earliest ? dayAfter : earliest
  return minDate <= maxDate ? { minDate, maxDate } : undefined
}
