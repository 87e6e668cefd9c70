import { tabTitles } from './tabTitles'

test('cities are shortened to their first word unless several share it', () => {
  expect(tabTitles(['Jakarta Barat', 'Bandung Kota', 'Jakarta Selatan', 'Bali'])).toEqual([
    'Jakarta Barat',
    'Bandung',
    'Jakarta Selatan',
    'Bali',
  ])
})
