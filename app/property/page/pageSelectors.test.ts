import { realtyRowsOf } from '../equipment/RealtyGrid'
import { canContactHost } from './pageSelectors'
import { shownRating } from './sections/RatingChip'

const here = { provider: 'tripreview' }

test.each([
  ['the rating by our guests', { rating: 4.3, propertyManagementType: 'RPM' }, here, 4.3],
  ['the rating of a partner home', { rating: 9, propertyManagementType: 'RTR' }, null, 9],
  ['0 for a new home', { rating: 0, propertyManagementType: 'RPM' }, here, 0],
  ['the stars of a hotel', { rating: 4, stars: 4.5, isHotel: true }, null, 4.5],
  ['nothing for a home without a rating', { rating: 4, stars: 3, isHotel: false }, null, undefined],
] as const)('shows %s', (_, property, review, rating) => {
  expect(shownRating({ isHotel: false, ...property }, review)).toBe(rating)
})

test('shows unknown facts about a house as a dash', () => {
  const rows = Object.fromEntries(
    realtyRowsOf({ luasTanah: 0, panjangTanah: 12, jumlahAc: 2 } as Parameters<typeof realtyRowsOf>[0]),
  )
  expect(rows).toMatchObject({ 'propPage.plotSize': '-', 'propPage.dimension': '-', 'propPage.ac': '2' })
})

test.each([
  ['RPM', '20970110', '20970210', true],
  ['RPM', '20970110', '20970209', false],
  ['RTR', '20970110', '20980110', false],
])('guests of a home of type %s from %s to %s can contact the host: %s', (type, checkInDate, checkOutDate, can) => {
  expect(canContactHost(type, { checkInDate, checkOutDate } as Parameters<typeof canContactHost>[1])).toBe(can)
})
