import { addDays, makeDay, yearOf, type Day } from '@/core/time/day'

import type { WorkOrder } from './types'

/** The backend's abbreviations of the months, in English and Indonesian. */
const SHORT_MONTHS = [
  ['jan'],
  ['feb'],
  ['mar'],
  ['apr'],
  ['may', 'mei'],
  ['jun'],
  ['jul'],
  ['aug', 'agu', 'agt'],
  ['sep'],
  ['oct', 'okt'],
  ['nov'],
  ['dec', 'des'],
]

/**
 * Reads the day from a text such as "02 Jan 10:00". The text has no year, so the matching day closest to today is
 * returned.
 */
function readVisitDay(text: string, today: Day): Day | undefined {
  const [, date, name = ''] = /^(\d{1,2}) ([a-z]+)/i.exec(text) ?? []
  const month = SHORT_MONTHS.findIndex(names => names.includes(name.slice(0, 3).toLowerCase())) + 1
  if (!date || month === 0) return undefined
  const year = yearOf(today)
  const [halfBefore, halfAfter] = [addDays(today, -183), addDays(today, 183)]
  return [year - 1, year, year + 1]
    .map(near => makeDay(near, month, Number(date)))
    .find(day => halfBefore <= day && day <= halfAfter)
}

export const isOver = ({ wo_status }: WorkOrder) => wo_status === 'Completed' || wo_status === 'Cancelled'

/** Whether a repair can still be cancelled, which is possible until the day before the visit. */
export function isCancellable(order: WorkOrder, today: Day): boolean {
  const day = readVisitDay(order.action_date ?? '', today)
  return !isOver(order) && (day === undefined || today < day)
}
