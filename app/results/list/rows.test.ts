import type { AccommodationListItem, NearbyListItem } from '@/homes/types'

import { makeRows } from './rows'

const homes = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: `${index}` }) as AccommodationListItem)

test.each([
  [25, true, [25]],
  [40, true, [40]],
  [45, true, [40]],
  [65, true, [40, 65]],
  [80, true, [40, 80]],
  [45, false, [40]],
  [25, false, []],
])('%i results (all loaded: %s) have strips after %j', (count, isComplete, places) => {
  const rows = makeRows({ properties: homes(count), nearby: [], isComplete, hasStrips: true })
  const strips = rows.filter(({ kind }) => kind === 'strips').map(({ id }) => id)
  expect(strips).toEqual(places.map(place => `strips-${place}`))
})

test.each([
  [1, ['result', 'strips', 'nearbyTitle', 'nearby']],
  [0, []],
])('a list with %i results and a nearby home has the rows %j', (count, kinds) => {
  const nearby = [{ id: 'near' } as NearbyListItem]
  const rows = makeRows({ properties: homes(count), nearby, isComplete: true, hasStrips: true })
  expect(rows.map(({ kind }) => kind)).toEqual(kinds)
})
