import { i18n } from '@/core/texts/i18n'

import { bedroomText, bedroomWords } from './bedrooms'

test.each([
  [0, 'apartment', 'Studio'],
  ['0', 'villa', 'Studio'],
  ['studio', undefined, 'Studio'],
  [0, 'House', ''],
  ['2', 'house', '2'],
  ['3BR+', 'apartment', '3BR+'],
  ['', 'apartment', ''],
  [undefined, 'apartment', ''],
])('the bedrooms %p in a home of type %p are shown as "%s"', (unitType, propertyType, text) => {
  expect(bedroomText(unitType, propertyType, i18n.t)).toBe(text)
})

test.each([
  ['1', '1 Bedroom'],
  ['2BR', '2 Bedrooms'],
  ['3BR+', '3BR+'],
  ['Studio', 'Studio'],
])('screen readers read "%s" as "%s"', (bedrooms, words) => {
  expect(bedroomWords(bedrooms, i18n.t)).toBe(words)
})
