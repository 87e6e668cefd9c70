import { clock } from '@/core/time/clock'
import { readDay, type Day } from '@/core/time/day'

/** The day that was typed as "31/12/1990". Undefined when there is no such day, or when it is still to come. */
export function readBirthdate(text: string): Day | undefined {
  const day = readDay(text.trim())
  return day && day <= clock.today() ? day : undefined
}
