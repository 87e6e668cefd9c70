import { clock } from '@/core/clock'
import { makeDay, type Day } from '@/core/day'

/** The day that was typed as "31/12/1990"; nothing when there is no such day, or when it is still to come. */
export function readBirthdate(text: string): Day | undefined {
  const [, date, month, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text.trim()) ?? []
  if (!year) return undefined
  const day = `${year}${month}${date}`
  const isReal = makeDay(Number(year), Number(month), Number(date)) === day
  return isReal && day <= clock.today() ? day : undefined
}
