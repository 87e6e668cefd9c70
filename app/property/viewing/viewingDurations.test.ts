import type { StayDurationType } from '@/core/constants'

import { viewingDurations } from './viewingDurations'

const year = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]

test.each<[StayDurationType, number | undefined, number[]]>([
  ['monthly', 6, year.slice(5)],
  ['monthly', undefined, year],
  ['daily', 6, year],
  ['yearly', 6, [12, 24]],
])('a viewing for a %s stay with a minimum of %s months offers these durations: %j', (stay, minMonths, offered) => {
  expect(viewingDurations(stay, minMonths)).toEqual(offered)
})
