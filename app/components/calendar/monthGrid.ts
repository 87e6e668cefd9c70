import { addDays, addMonths, weekdayOf, type Day } from '@/core/time/day'

import type { DayRange } from './selectDay'

/** A month such as "202701" for January 2027. */
export type MonthText = string

/** A cell in the grid of a month. */
export interface DayRecord {
  /** Undefined for the blank cells before the first day and after the last day of the month. */
  date?: Day
  /** Undefined for a day that is not selected, but can be. */
  type?: 'disabled' | 'blockout' | 'single' | 'first' | 'last' | 'between'
}

/** Defines which days can be selected. */
export interface OpenDays {
  minDate?: Day
  maxDate?: Day
  /** If set, only these days can be selected. */
  availableDates?: Day[]
  /** Lets users also select the days between today and the selected start, even if they are before `minDate`. */
  ignoreMinDate?: boolean
}

const DAYS_OF_WEEK = [0, 1, 2, 3, 4, 5, 6]

export const getMonthStack = (firstMonth: MonthText, count: number, isHistorical: boolean): MonthText[] =>
  Array.from({ length: count }, (_, index) => addMonths(`${firstMonth}01`, isHistorical ? -index : index).slice(0, 6))

export const countWeeks = (month: MonthText) => getDayStack(month, '', {}).length

/**
 * Returns the weeks of a month, each from Sunday to Saturday. If a selected range continues in another month, the blank
 * cells between the two months are marked as selected, too.
 */
export function getDayStack(month: MonthText, today: Day, open: OpenDays, range: DayRange = {}): DayRecord[][] {
  const { start = '', until = '' } = range
  const first = `${month}01`
  const next = addMonths(first, 1)
  const weeks: DayRecord[][] = []
  for (let sunday = addDays(first, -weekdayOf(first)); sunday < next; sunday = addDays(sunday, 7)) {
    const week = DAYS_OF_WEEK.map((column): DayRecord => {
      const date = addDays(sunday, column)
      if (date.startsWith(month)) return { date, type: typeOf(date, today, open, range) }
      const edge = date < first ? first : next
      return start && start < edge && edge <= until ? { type: 'between' } : {}
    })
    weeks.push(week)
  }
  return weeks
}

function typeOf(date: Day, today: Day, open: OpenDays, { start, until }: DayRange): DayRecord['type'] {
  const { minDate, maxDate, availableDates, ignoreMinDate } = open
  if (date === until) return 'last'
  if (date === start) return until ? 'first' : 'single'
  if (start && until && start < date && date < until) return 'between'
  if (availableDates && !availableDates.includes(date)) return 'blockout'
  if (maxDate && date > maxDate) return 'disabled'
  const isBeforeStart = ignoreMinDate && start && today < date && date < start
  return minDate && date < minDate && !isBeforeStart ? 'disabled' : undefined
}
