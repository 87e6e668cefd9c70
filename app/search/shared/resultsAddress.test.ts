import { createStore } from '@/core/store'

import { applyFilter, doUpdateSearchList } from '../actions'
import type { AppliedFilter, SearchListParams } from '../types'
import { getResultsQuery, searchByAddress } from './resultsAddress'

const jakarta = { id: 'jkt', name: 'Jakarta Selatan, DKI', category: 'City' }
const here = { id: '-6.2,106.8', name: 'Accommodation Near You', category: 'others', latitude: -6.2, longitude: 106.8 }

test.each<[string, Partial<SearchListParams>, Partial<AppliedFilter> | null]>([
  [
    'two nights with children',
    { location: jakarta, nights: 2, numberOfGuests: 2, childAges: [0, 7] },
    { selectedAreas: ['tebet'] },
  ],
  [
    'a flexible month around the user',
    { location: here, stayDurationType: 'monthly', nights: 40, flexible: true },
    null,
  ],
  [
    'everything that can be chosen',
    {
      location: jakarta,
      stayDurationType: 'yearly',
      selectedSellTypes: ['Unfurnished'],
      selectedUnitTypes: ['studio', '2'],
      selectedPropertyTypes: ['house', 'villa'],
    },
    {
      sortType: 'PRICE_DESCENDING',
      filterAccommodationName: 'Kenanga & co',
      filterInstant: true,
      selectedPrice: [400_000, 650_000],
      selectedPropertyOptions: ['noMinStay'],
      selectedProvider: 'rpm',
      selectedAreas: ['tebet', 'senopati'],
      selectedBuildings: ['kenanga'],
      selectedFacilities: ['pool'],
      selectedUnitFacilities: ['wifi'],
      guestsFilter: 3,
    },
  ],
])('an address finds %s again', (_, search, filter) => {
  const before = createStore()
  before.dispatch(doUpdateSearchList({ checkInDate: '20970110', ...search }))
  if (filter) before.dispatch(applyFilter(filter))

  const after = createStore()
  after.dispatch(searchByAddress(getResultsQuery(before.getState())))
  const { searchList, ...filtered } = before.getState().searchReducer
  const found = after.getState().searchReducer
  // The guests of a longer stay belong to the filter.
  expect(found.searchList).toEqual({ ...searchList, numberOfGuests: found.searchList.numberOfGuests })
  expect(found).toMatchObject({ ...filtered, search: found.search })
})
