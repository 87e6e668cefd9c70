import { tabTitles } from './tabTitles'

test('cities go by their first word unless two begin with the same one', () => {
  expect(tabTitles(['Jakarta Barat', 'Bandung Kota', 'Jakarta Selatan', 'Bali'])).toEqual([
    'Jakarta Barat',
    'Bandung',
    'Jakarta Selatan',
    'Bali',
  ])
})
