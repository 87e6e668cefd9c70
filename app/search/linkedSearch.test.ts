import { getQueryObj } from '@/core/links/urls'
import { clock } from '@/core/time/clock'
import { addDays } from '@/core/time/day'
import { createStore } from '@/testing'

import * as searchActions from './actions'
import { readSearchLink } from './linkedSearch'
import { getSearchListParams } from './selectors'
import type { AppliedFilter, SearchListParams, SearchLocation } from './types'

const jakarta: SearchLocation = { id: 'jkt', name: 'Jakarta Selatan', category: 'Region' }
const ubud: SearchLocation = { name: 'Pasar Seni & Ubud', category: 'others', latitude: -8.5, longitude: 115.26 }

const filter: AppliedFilter = {
  sortType: 'PRICE_DESCENDING',
  filterAccommodationName: 'Kenanga + 1',
  filterInstant: true,
  selectedPrice: [400_000, 650_000],
  selectedPropertyOptions: [],
  selectedProvider: 'rpm',
  selectedAreas: ['a1', 'a2'],
  selectedBuildings: ['b1'],
  selectedFacilities: ['f1'],
  selectedUnitFacilities: ['OVEN'],
  guestsFilter: 1,
}

const chosen: Partial<SearchListParams> = {
  checkInDate: '20970110',
  selectedUnitTypes: ['studio', '2'],
  selectedPropertyTypes: ['villa'],
  selectedSellTypes: ['Unfurnished'],
}

beforeEach(() => jest.spyOn(clock, 'now').mockReturnValue(Date.parse('2097-01-01T12:00+07:00')))

test.each<[string, Partial<SearchListParams>, Partial<AppliedFilter>]>([
  [
    'a daily search',
    { stayDurationType: 'daily', nights: 3, location: jakarta, numberOfGuests: 2, childAges: [5, 7] },
    {},
  ],
  ['a monthly search', { stayDurationType: 'monthly', nights: 40, location: ubud }, { guestsFilter: 3 }],
  ['a yearly search', { stayDurationType: 'yearly', nights: 365, location: jakarta }, { guestsFilter: 2 }],
])('%s stays the same when it is shared by link', (_, search, guests) => {
  const sender = createStore()
  sender.dispatch(searchActions.doUpdateSearchList({ ...chosen, ...search }))
  sender.dispatch(searchActions.applyFilter({ ...filter, ...guests }))
  const sent = sender.getState().searchReducer
  const link = getQueryObj(getSearchListParams(sender.getState()).pageUrl.split('?')[1] ?? '')

  const receiver = createStore()
  receiver.dispatch(
    searchActions.doUpdateSearchList({ stayDurationType: 'monthly', selectedPropertyTypes: ['house'], flexible: true }),
  )
  const read = readSearchLink(link)
  receiver.dispatch(searchActions.doUpdateSearchList(read.search))
  receiver.dispatch(searchActions.applyFilter(read.filter))
  const arrived = receiver.getState().searchReducer
  expect(arrived.searchList).toEqual(sent.searchList)
  expect(arrived).toMatchObject({ ...filter, ...guests })
})

test('invalid values in a link get the defaults of a new search', () => {
  const { search, filter } = readSearchLink({
    guest: 'abc',
    nights: 'x',
    checkIn: '31-02-2097',
    checkOut: '',
    children: '',
    bottomPrice: '-5',
    unitType: 'castle',
    searchType: 'hourly',
    destination: 'Jakarta',
    destinationCategory: 'ses',
  })
  const first = clock.firstCheckIn()
  expect(search).toEqual({
    location: { name: 'Jakarta' },
    stayDurationType: 'daily',
    checkInDate: first,
    checkOutDate: addDays(first, 1),
    selectedSellTypes: [],
    selectedUnitTypes: [],
    selectedPropertyTypes: [],
    numberOfGuests: 1,
    childAges: [],
    flexible: false,
  })
  expect(filter.selectedPrice).toEqual([0, 0])
})

test('guests and ages in a link are limited to those that the search form allows', () => {
  const { search } = readSearchLink({ numberOfGuests: '40', childAges: '5,18,x,1,2,3,4,5,6' })
  expect(search).toMatchObject({ numberOfGuests: 14, childAges: [5, 1, 2, 3, 4, 5] })
})

test.each([
  ['a year far in the future', { checkIn: '31-12-9999', checkOut: '01-01-9998' }],
  ['far too many nights', { nights: '999999999999' }],
  ['a check-out centuries ahead', { checkOut: '01-12-2909' }],
])('a link with %s gets the first possible night', (_, query) => {
  expect(readSearchLink(query).search).toMatchObject({ checkInDate: '20970101', checkOutDate: '20970102' })
})

test('the guests of a daily link for a month or more belong to the filter', () => {
  const { search, filter: read } = readSearchLink({ searchType: 'daily', nights: '30', guest: '3' })
  expect([search.numberOfGuests, read.guestsFilter]).toEqual([1, 3])
})
