import { buildWorld } from '../core/collection'
import { suggestionsFor } from './suggestions'

buildWorld()

test.each([
  ['', ['Jakarta', 'Tangerang', 'Bekasi', 'Bandung', 'Surabaya', 'Bogor']],
  ['  lont', ['Wisma <em>Lont</em>ar', '<em>Lont</em>ar 1A']],
  ['sepi', []],
])('"%s" suggests places, then homes that are let', (text, names) => {
  expect(suggestionsFor(text).map(({ hl_name }) => hl_name)).toEqual(names)
})

test('A place says how many homes it has', () => {
  const counts = suggestionsFor('').map(({ name, hotelCount }) => [name, hotelCount])
  expect(counts.slice(1)).toEqual([
    ['Tangerang', 7],
    ['Bekasi', 2],
    ['Bandung', 9],
    ['Surabaya', 7],
    ['Bogor', 0],
  ])
})
