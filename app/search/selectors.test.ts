import { getQueryObj } from '@/core/links/urls'
import { makeHome, createStore } from '@/testing'

import * as searchActions from './actions'
import { nearbyLoad } from './loads'
import {
  getAccommodationList,
  getActiveSortFilter,
  getBuildings,
  getNearbyAccommodationList,
  getSearchListParams,
} from './selectors'
import type { AppliedFilter, SearchListParams } from './types'
import * as updates from './updates'

const stay = { checkInDate: '20970110', nights: 2, stayDurationType: 'daily' } as const
const park = { name: 'Paris & Orly', category: 'google', latitude: -6.2, longitude: 106.8 }

test.each<[string, Partial<SearchListParams>, Partial<AppliedFilter>, Record<string, string | undefined>]>([
  [
    'a daily search has its guests',
    {
      ...stay,
      location: { id: 'jkt', name: 'Jakarta Selatan', category: 'City' },
      numberOfGuests: 2,
      childAges: [5, 7],
    },
    {},
    { destination: 'Jakarta Selatan', checkIn: '10-01-2097', checkOut: '12-01-2097', guest: '2', children: '5,7' },
  ],
  [
    'a monthly search has the guests of the filter, and prices in rupiah',
    {
      ...stay,
      stayDurationType: 'monthly',
      location: { id: 'jkt', name: 'Jakarta', category: 'City' },
      childAges: [5],
    },
    { guestsFilter: 3, selectedPrice: [0, 5_000_000], sortType: 'RATING_DESCENDING' },
    { guest: '3', children: undefined, bottomPrice: '0', upperPrice: '5000000', sortBy: 'rating', sortOrder: '-1' },
  ],
  [
    'a search around a point on the map has its coordinates',
    { ...stay, location: park },
    {},
    { destinationCategory: 'others', destinationId: '-6.2,106.8', destination: 'Paris & Orly' },
  ],
  [
    'a search for a recently viewed home has its id',
    { ...stay, location: { _id: 'ken12a', name: 'Kenanga 12A' } },
    {},
    { destinationCategory: 'Property', destinationId: 'ken12a' },
  ],
])('the link of %s', (_, search, filter, pairs) => {
  const store = createStore()
  store.dispatch(searchActions.doUpdateSearchList(search))
  store.dispatch(searchActions.applyFilter(filter))
  const { pageUrl } = getSearchListParams(store.getState())
  expect(pageUrl).not.toContain('+')
  const query = getQueryObj(pageUrl.split('?')[1] ?? '')
  expect(Object.fromEntries(Object.keys(pairs).map(name => [name, query[name]]))).toEqual(pairs)
})

test.each([
  ['before the last page', true, true, [['now', null], ['later']]],
  ['after the last page of a flexible search', false, true, [['now', 'later'], []]],
  ['after the last page of any other search', false, false, [['now'], ['later']]],
])('homes that are free now and homes that are free later, %s', (_, hasMore, flexible, ids) => {
  const store = createStore()
  store.dispatch(searchActions.doUpdateSearchList({ ...stay, flexible }))
  const accommodationList = [
    makeHome('now', { availStartDate: 20970110 }),
    makeHome('later', { availStartDate: 20970114 }),
  ]
  store.dispatch(updates.fetchAccommodationListSuccess({ accommodationList, page: 1, hasMore }))
  expect(getAccommodationList(store.getState()).map(list => list.map(card => card && card.id))).toEqual(ids)
})

test.each([
  [{ finalPrice: 8_000_000, directBookPrice: 9_000_000 }, 'IDR 8,000,000', 'IDR 9,000,000'],
  [{ finalPrice: 8_000_000 }, 'IDR 8,000,000', 'IDR 8,000,000'],
  [{}, '', ''],
])('a home with the prices %j never seems to be free of charge', (prices, final, full) => {
  const store = createStore()
  const accommodationList = [makeHome('home', { finalPrice: 0, directBookPrice: 0, displayPrice: 0, ...prices })]
  store.dispatch(updates.fetchAccommodationListSuccess({ accommodationList, page: 1, hasMore: false }))
  const [[home] = []] = getAccommodationList(store.getState())
  expect(home?.price).toMatchObject({ convertedFinalPrice: final, convertedDirectBookPrice: full })
})

test.each([
  ['the final price', { finalPrice: 5_000_000 }, 'IDR 5,000,000', true],
  ['the full price if there is no final price', {}, 'IDR 6,000,000', false],
  ['the lowest monthly price if there is neither', { directBookPrice: 0 }, 'IDR 7,000,000', false],
])('a result for a monthly stay shows %s, never the price of a night', (_, more, price, isReduced) => {
  const store = createStore()
  store.dispatch(searchActions.doUpdateSearchList({ ...stay, nights: 31, stayDurationType: 'monthly' }))
  const home = makeHome('home', { directBookPrice: 6_000_000, displayMonthlyPrice: 7_000_000, ...more })
  store.dispatch(updates.fetchAccommodationListSuccess({ accommodationList: [home], page: 1, hasMore: false }))
  const [[card]] = getAccommodationList(store.getState())
  expect(card?.price).toMatchObject({ convertedFinalPrice: price, isReduced })
})

test('nearby homes are sorted by bedrooms and distance, without those already listed', () => {
  const store = createStore()
  const rooms = (unitType: string) => [{ unitType, numberOfBathroom: 1 }]
  store.dispatch(
    updates.fetchAccommodationListSuccess({ accommodationList: [makeHome('listed')], page: 1, hasMore: false }),
  )
  store.dispatch(
    nearbyLoad.success({
      hasLocation: true,
      nearbyAccommodationList: [
        makeHome('unknown'),
        makeHome('two', { rooms: rooms('2'), distance: 0.1 }),
        makeHome('far studio', { rooms: rooms('Studio'), distance: 3 }),
        makeHome('listed'),
        makeHome('near studio', { rooms: rooms('Studio'), distance: 1.5 }),
      ],
    }),
  )
  const nearby = getNearbyAccommodationList(store.getState())
  expect(nearby.map(({ id }) => id)).toEqual(['near studio', 'far studio', 'two', 'unknown'])
  expect(nearby[0]?.distance).toBe('1.50 km')
})

test('active filter settings are counted, and buildings are sorted by name', () => {
  const store = createStore()
  const active = () => getActiveSortFilter(store.getState())
  store.dispatch(searchActions.applyFilter({ sortType: 'PRICE_ASCENDING', filterAccommodationName: '  ' }))
  expect(active()).toBe(0)
  store.dispatch(searchActions.applyFilter({ selectedPrice: [0, 400_000], guestsFilter: 2, filterInstant: true }))
  expect(active()).toBe(2)

  const buildings = ['b Tower', ' ', 'A Residence'].map(name => ({ _id: name, name }))
  store.dispatch(
    updates.fetchAccommodationListSuccess({
      accommodationList: [],
      page: 1,
      hasMore: false,
      filterCap: { areas: [], buildings },
    }),
  )
  expect(getBuildings(store.getState()).all.map(({ name }) => name)).toEqual(['A Residence', 'b Tower'])
})
