import { ratingText } from '@/homes/RatingTag'
import type { PropertyData } from '@/property/record/records'
import { reviewSummaryOf } from '@/property/reviews/reviews'

import { users } from '../account/records'
import { clock } from '../core/clock'
import { buildWorld } from '../core/collection'
import { promotions, pushes } from '../promotions/records'
import { placeCalled, places } from '../search/records'
import { orders } from '../stays/records'
import { coupons } from './coupons'
import { activeProperties, properties } from './records'
import { reviews } from './reviews'
import { fromPrice, priceOf } from './rules'
import type { Property } from './types'

beforeEach(buildWorld)

test('A reset to the same time always creates the same records, also after changes', async () => {
  const resetTo = (time: string) => {
    clock.set(Date.parse(time), false)
    buildWorld()
    return JSON.stringify({ users, properties, orders })
  }
  const world = resetTo('2027-06-01T10:00+07:00')
  users.pop()
  Object.assign(properties[0] ?? {}, { rooms: [] })
  await new Promise(resolve => setTimeout(resolve, 5))
  expect(resetTo('2027-06-01T10:00+07:00') === world).toBe(true)
})

test('Every city of Indonesia has homes, except the one that is there to show an empty list', () => {
  const { country } = placeCalled('jakarta')
  const cities = places.filter(place => place.category === 'City' && place.country === country)
  const empty = cities.filter(({ _id }) => !activeProperties().some(({ city }) => city === _id))
  expect(empty.map(({ name }) => name)).toEqual(['Bogor'])
})

test('The first room of a home is the cheapest, because lists show the lowest price, and its page the first', () => {
  const isCheapestFirst = ({ rooms }: Property) => rooms[0] && priceOf(rooms[0], 'daily') === fromPrice(rooms, 'daily')
  expect(activeProperties().filter(property => !isCheapestFirst(property))).toEqual([])
})

test('The reviews of a home have the same stars on average as the home itself, also by aspect', () => {
  const starsOf = ({ _id, tripAdvisorRating }: Property) => {
    const records = reviews.filter(({ property }) => property === _id).map(({ ratings }) => ({ ratings }))
    const summary = reviewSummaryOf({ propertyType: 'apartment' } as PropertyData, records)
    if (tripAdvisorRating) return [tripAdvisorRating.avgrating]
    if (summary?.provider !== 'tripreview' || records.length === 0) return [0]
    const total = summary.reviews.reduce((sum, { rate = 0 }) => sum + rate, 0)
    return [total / records.length, summary.rating ?? 0]
  }
  const agrees = (home: Property) => {
    const { rating } = { rating: home.rating, ...home.gaps }
    return starsOf(home).every(stars => ratingText(stars) === ratingText(rating ?? 0))
  }
  expect(properties.filter(home => !agrees(home)).map(({ genId }) => genId)).toEqual([])
})

test('No unfurnished home is let by the night', () => {
  const byNight = properties.filter(({ rooms }) => rooms.some(({ night }) => night > 0))
  expect(byNight.filter(({ sellType }) => sellType === 'Unfurnished')).toEqual([])
})

test('Every coupon and promotion that a record refers to exists', () => {
  const codes = coupons.map(({ code }) => code)
  const pages = promotions.map(({ urlName }) => urlName)
  const deals = properties.flatMap(({ coupon = [], deals }) => [coupon, deals.map(deal => deal.coupon)].flat())
  const vouchers = promotions.flatMap(({ voucherCode = [] }) => voucherCode)
  expect(codes).toEqual(expect.arrayContaining([...deals, ...vouchers]))
  expect(pages).toEqual(expect.arrayContaining(properties.flatMap(property => property.promotions)))
  expect(pages).toEqual(expect.arrayContaining(pushes.flatMap(({ landingPage = [] }) => landingPage)))
})
