import { clock, day } from '../core/clock'
import { buildWorld } from '../core/collection'
import type { Fields } from '../core/fields'
import { placeCalled } from './records'
import { nearbyResults, searchResults, type Hit } from './rules'

clock.set(Date.parse('2027-06-01T10:00+07:00'), false)
buildWorld()

const monthFromToday = { formattedCheckinDate: day(0), numberOfNights: '30', stayDurationType: 'monthly' }

function search(place: string, query: Fields = {}) {
  const destinationId = placeCalled(place)._id
  const { hits, hasMore } = searchResults({ ...monthFromToday, destinationId, ...query })
  return { codes: codesOf(hits), hits, hasMore }
}

const codesOf = (hits: Hit[]) => hits.map(({ property }) => property.genId).join(' ')

test.each<[string, string, Fields, string]>([
  ['unit type, three bedrooms or more as one', 'senopati', { unitType: ['3'] }, 'JKT03 JKT15 JKT27 JKT39'],
  ['type of home', 'senopati', { filterPropertyType: ['house'] }, 'JKT15'],
  ['furnishing', 'senopati', { sellType: ['Unfurnished'] }, 'JKT15'],
  ['the company that runs a home', 'senopati', { provider: 'rpm' }, 'SRI05B SRI08D SRI09A SRI12C'],
  ['price', 'senopati', { bottomPrice: '4000000', upperPrice: '5000000' }, 'SRI08D SRI09A'],
  ['part of the name', 'senopati', { hotelName: ' sriwijaya 1' }, 'SRI12C'],
  ['instant confirmation', 'senopati', { provider: 'rpm', instant: '1' }, 'SRI05B SRI08D SRI09A'],
  [
    'space for adults and children',
    'senopati',
    { numberOfGuests: '3', childAges: ['4', '7'] },
    'JKT03 JKT15 JKT27 JKT39',
  ],
  [
    'facilities, all of which a home must have',
    'kemang',
    { unitFacility: ['MICROWAVE', 'OVEN'] },
    'JKT02 JKT08 JKT14 JKT26 JKT32 JKT38',
  ],
  ['current deals', 'kuningan', { propertyOption: ['inPromotion'] }, 'KEN20F KEN15D'],
])('A search filters by %s', (_, place, query, codes) => {
  expect(search(place, query).codes).toBe(codes)
})

test('Homes that are free on the check-in day come first, and both groups are sorted by price', () => {
  const { codes, hits } = search('menara-kenanga', {
    sortBy: 'price',
    sortOrder: '-1',
    hotelName: 'Kenanga',
    bottomPrice: '5000000',
    upperPrice: '6500000',
  })
  expect(codes).toBe('KEN12A KEN03B JKT01 JKT37 KEN07C KEN15D')
  expect(hits.map(({ freeFrom }) => freeFrom)).toEqual([day(0), day(0), day(0), day(0), day(5), day(5)])
})

test('A deal lowers the final price of the stays that it covers', () => {
  const priceOf = (stayDurationType: string, numberOfNights: string) => {
    const [hit] = search('menara-kenanga', { hotelName: 'Kenanga 15D', stayDurationType, numberOfNights }).hits
    return [hit?.price, hit?.finalPrice]
  }
  expect(priceOf('daily', '1')).toEqual([800_000, 640_000])
  expect(priceOf('monthly', '30')).toEqual([6_000_000, 5_000_000])
})

test('Pages follow one another without a gap, also after a short first one', () => {
  const pages = [1, 2].map(page => search('surabaya', { page }))
  expect(pages.map(({ codes }) => codes)).toEqual(['SBY01 SBY02 SBY03', 'SBY04 SBY05 SBY06 SBY07'])
  expect(pages.map(({ hasMore }) => hasMore)).toEqual([true, false])
})

test('A landmark has the homes within 5 km, the nearest first unless the query sorts them by price', () => {
  const distances = (query?: Fields) => search('taman-semanggi', query).hits.map(({ distance = 9 }) => distance)
  expect(distances()).toHaveLength(10)
  expect(distances()).toEqual(distances().toSorted((one, other) => one - other))
  expect(Math.max(...distances({ sortBy: 'price' }))).toBeLessThan(5)
  expect(distances({ sortBy: 'price' })).not.toEqual(distances())
  expect(search('mercusuar-karang-biru').hits).toEqual([])
})

test('Nearby homes are those within the given distance, the nearest first, in any city', () => {
  const [longitude, latitude] = placeCalled('bandung').coordinates
  const citiesWithin = (maxDistance: string) => {
    const nearby = nearbyResults({ ...monthFromToday, longitude, latitude, maxDistance })
    return nearby.map(({ property }) => property.genId.slice(0, 3)).join(' ')
  }
  expect(citiesWithin('10000')).toMatch(/^((BDG|DAG) ){9}(CMH ?){6}$/)
  expect(citiesWithin('8000')).toMatch(/^((BDG|DAG) ?){9}$/)
})
