import { paymentActionTypes } from '@/checkout/actionTypes'
import { appActionTypes } from '@/core/state/appActionTypes'
import { accommodationActionTypes } from '@/property/actionTypes'
import { searchActionTypes } from '@/search/actionTypes'

import { restorePersisted } from './persistor'
import { createStore } from './store'

const unit = { _id: 'KEN12A' }
const filled = { _id: 'jkt', name: 'Jakarta', hotels: [unit] }
const empty = { _id: 'bdg', name: 'Bandung', hotels: [] }

type Step = [type: string, payload: object]

const { SET_POPULAR_BUILDINGS, SET_HANDPICKED_ACCOMMODATIONS } = accommodationActionTypes
const { SET_HANDPICKED_PRICE_SLASHED_ACCOMMODATIONS: SET_DEALS } = accommodationActionTypes
const { RECEIVE_COUNTRIES } = appActionTypes
const { FETCH_RECENT_PROPS_DONE } = searchActionTypes
const { REQUEST_TERMS_AND_CONDITIONS_PDF_SUCCESS: SET_TERMS } = paymentActionTypes

test.each<[string, Step[], object]>([
  [
    'an empty list or another value does not replace a stored list',
    [
      [SET_POPULAR_BUILDINGS, { popularBuildings: [unit] }],
      [SET_POPULAR_BUILDINGS, { popularBuildings: [] }],
      [SET_POPULAR_BUILDINGS, { popularBuildings: {} }],
    ],
    { popularBuildings: [unit] },
  ],
  [
    'cities without homes are left out',
    [[SET_HANDPICKED_ACCOMMODATIONS, { handpickedAccommodations: [filled, empty] }]],
    { handpickedAccommodations: [filled] },
  ],
  [
    'an object with city names as keys becomes an array',
    [
      [
        SET_DEALS,
        {
          handpickedPriceSlashedAccommodations: {
            Jakarta: { _id: 'jkt', properties: [unit] },
            Bandung: { _id: 'bdg' },
          },
        },
      ],
    ],
    { handpickedPriceSlashedAccommodations: [{ ...filled, status: 'active', priority: 1 }] },
  ],
  [
    'an empty object clears a stored list',
    [
      [SET_DEALS, { handpickedPriceSlashedAccommodations: { Jakarta: { _id: 'jkt', properties: [unit] } } }],
      [SET_DEALS, { handpickedPriceSlashedAccommodations: {} }],
    ],
    { handpickedPriceSlashedAccommodations: [] },
  ],
  [
    'an empty list replaces the recently viewed homes',
    [
      [FETCH_RECENT_PROPS_DONE, { recentProps: [unit] }],
      [FETCH_RECENT_PROPS_DONE, { recentProps: [] }],
    ],
    { recentProps: { data: [] } },
  ],
  [
    'a response without the URL of the terms keeps the stored URL',
    [
      [SET_TERMS, { globalVar: { terms: 'https://host.example/terms.pdf' } }],
      [SET_TERMS, { globalVar: {} }],
    ],
    { globalVar: { terms: 'https://host.example/terms.pdf' } },
  ],
])('%s', (_, steps, held) => {
  const store = createStore()
  steps.forEach(([type, payload]) => store.dispatch({ type, payload }))
  expect(store.getState().persistedReducer).toMatchObject(held)
})

test('an empty country list replaces the one of the app slice, but not the stored one', () => {
  const store = createStore()
  store.dispatch({ type: RECEIVE_COUNTRIES, payload: { countries: [] } })
  const { appReducer, persistedReducer } = store.getState()
  expect(appReducer.countries).toEqual([])
  expect(persistedReducer.countries).toHaveLength(1)
})

test('signing out removes the data of the user', () => {
  const store = createStore()
  store.dispatch(restorePersisted({ fcm: 'token', apns: 'token', chatBadge: 2, pushBadge: 1, showAppIntro: false }))
  store.dispatch({ type: appActionTypes.REQUEST_LOGOUT_DONE })
  const left = { fcm: '', apns: '', chatBadge: null, pushBadge: null, recentProps: { data: [] }, showAppIntro: false }
  expect(store.getState().persistedReducer).toMatchObject(left)
})
