import { addDays, type Day } from '@/core/time/day'

interface ServicedStay {
  checkin: Day
  checkout: Day
}

/** The latest minute of a day (21:00) at which the cleaning of air conditioners can be ordered for the next day. */
const LAST_ORDER_MINUTE = 21 * 60

/** Returns the first and the last day on which a visit is possible, or undefined when there is none. */
export const visitWindow = (stay: ServicedStay, today: Day) => windowFrom(addDays(today, 1), stay)

/** Returns the days on which air conditioners can be cleaned. An order late in the evening takes one day longer. */
export const acWindow = (stay: ServicedStay, today: Day, minute: number) =>
  windowFrom(addDays(today, stay.checkin <= today && minute > LAST_ORDER_MINUTE ? 2 : 1), stay)

function windowFrom(earliest: Day, { checkin, checkout }: ServicedStay) {
  const [dayAfter, maxDate] = [addDays(checkin, 1), addDays(checkout, -1)]
  const minDate = dayAfter > earliest ? dayAfter : earliest
  return minDate <= maxDate ? { minDate, maxDate } : undefined
}
