import { clock } from '@/core/clock'
import { makeDay } from '@/core/day'

/** Checks and cleans what is typed. */
export const StringHelper = {
  /** Whether the text is a day, written in this form, that has come already. */
  isValidBirthdate(text = '', format = 'DD/MM/YYYY'): boolean {
    const numbers = ['YYYY', 'MM', 'DD'].map(part => Number(text.slice(format.indexOf(part)).slice(0, part.length)))
    const [year = NaN, month = NaN, date = NaN] = numbers
    if (numbers.some(Number.isNaN)) return false
    const day = makeDay(year, month, date)
    const written = format.replace('YYYY', day.slice(0, 4)).replace('MM', day.slice(4, 6)).replace('DD', day.slice(6))
    return written === text && day <= clock.today()
  },

  /** Without markup. A tag that is never closed goes to the end of the text. */
  stripHtml: (text: string) => text.replace(/<[^>]*(>|$)/g, ''),
}
