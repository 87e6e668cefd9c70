import type { BuySellLocation } from '../types'
import { findPlaces } from './findPlaces'

const place = (name: string, category: string, id = name, propertiesNearby = 1): BuySellLocation => ({
  id,
  name,
  category,
  propertiesNearby,
  urlName: '',
})

const jakarta = place('Jakarta', 'City', '544a05f190e50d6a3d000001', 30)
const bandung = place('Bandung', 'City', '544a1fa1f0322dca3e000001', 40)
const dago = place('Dago Asri, Bandung', 'Building')
const places = [jakarta, place('Medan', 'City'), dago, bandung]

test.each([
  ['', [bandung, jakarta]],
  ['   ', [bandung, jakarta]],
  ['jakrta', [jakarta]],
  ['BANDUNG', [bandung, dago]],
  ['dgo', []],
  ['semarang', []],
])('the keyword "%s" finds the matching places', (keyword, found) => expect(findPlaces(places, keyword)).toEqual(found))

test('a keyword that matches everything finds a few places of each known category, in a fixed order', () => {
  const categories = ['Hotel', 'Property', 'Region', 'city', 'Landmark', 'Building', 'Area', 'City', 'Kompleks']
  const all = categories.flatMap(category =>
    Array.from({ length: 9 }, (_, index) => place(`Cendana ${index}`, category)),
  )
  const found = findPlaces(all, 'cendana').map(({ category }) => category)
  expect(found).toHaveLength(20)
  expect([...new Set(found)]).toEqual(['City', 'Area', 'Building', 'Landmark', 'Region', 'Property', 'Hotel'])
})
