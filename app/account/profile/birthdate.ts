import { clock } from '@/core/time/clock'
import { readDay, type Day } from '@/core/time/day'

/** Parses a date such as "31/12/1990". Returns undefined if the date does not exist or is in the future. */
export function readBirthdate(text: string): Day | undefined {
  const day = readDay(text.trim())
  return day && day <= clock.today() ? day : undefined
}
