import { clock } from '@/core/time/clock'
import { addDays, formatDayShort } from '@/core/time/day'

import { readBirthdate } from './birthdate'

test('a birthdate must exist and must not be in the future', () => {
  const today = clock.today()
  const typed = [
    '29/02/2000',
    formatDayShort(today),
    formatDayShort(addDays(today, 1)),
    '29/02/2001',
    '31/04/1990',
    '1/1/1990',
    '',
  ]
  expect(typed.map(readBirthdate)).toEqual(['20000229', today, undefined, undefined, undefined, undefined, undefined])
})
