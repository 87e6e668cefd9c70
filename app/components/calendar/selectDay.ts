import { addDays, type Day } from '@/core/time/day'

/** The selected days: none, only the first, or the first and the last. */
export interface DayRange {
  start?: Day
  until?: Day
}

/**
 * Returns the selection after a tap on a day. If `availableDates` is not empty, a range can only consist of these days.
 */
export function selectDay({ start, until }: DayRange, day: Day, availableDates: Day[] = []): DayRange {
  const isOpen = (one: Day) => availableDates.length === 0 || availableDates.includes(one)
  if (!start || until) return isOpen(day) ? { start: day } : {}
  if (day === start) return {}
  if (day < start) return { start: day }
  for (let next = addDays(start, 1); next <= day; next = addDays(next, 1)) {
    if (!isOpen(next)) return { start: day }
  }
  return { start, until: day }
}
