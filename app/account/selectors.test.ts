import { setNetwork } from '@/core/state/actions'
import { ayu, makeHome, signIn, createStore } from '@/testing'

import {
  getAgentPartnerCommissions,
  getRumoraPoint,
  getRumoraPointHistory,
  getUserData,
  getWishlist,
  getWishlistById,
} from './selectors'
import type { UserData } from './types'
import { updateUserReducer } from './updates'

const viewOf = (more: Partial<UserData>) => getUserData(signIn(createStore(), { ...ayu, ...more }).getState())

test('a guest only has a session id', () => {
  expect(getUserData(createStore().getState())).toEqual({ isLoggedIn: false, sesId: '' })
})

test.each<[Partial<UserData>, object]>([
  [{ city: {} }, { city: null }],
  [{ city: { _id: 'jkt', name: 'Jakarta' } }, { city: { id: 'jkt', name: 'Jakarta' } }],
  [{}, { country: { id: '', code: '', name: '' }, city: null, isAgentPartner: false, point: 0 }],
  [{ agentCode: 'HANA88' }, { isAgentPartner: true }],
  [{ point: [{ point: '100' }, { point: 50 }, 25] }, { point: 175 }],
])('a user record with %j is converted to %j', (record, view) => {
  expect(viewOf(record)).toMatchObject(view)
})

test('a removed card is left out', () => {
  const noCard = { xenditToken: '', midtransToken: '', midtransTokenEx: '', cardHolderName: '', cardEx: '' }
  expect(viewOf({ ccInfo: { ...noCard, maskedCC: '' } })).not.toHaveProperty('ccInfo')
  expect(viewOf({ ccInfo: { ...noCard, maskedCC: '4811XX1114' } })).toHaveProperty('ccInfo')
})

test('entries without points are left out of the history', () => {
  const store = signIn()
  const rumoraPointHistory = [
    { point: 250, type: 'reward', dateExpired: Date.parse('2026-12-31T23:00+07:00') },
    { point: 750, type: 'booking', dateExpired: 0 },
    { point: 0, type: 'booking', dateExpired: 0 },
  ]
  store.dispatch(updateUserReducer({ rumoraPointHistory }))
  expect(getRumoraPointHistory(store.getState())).toEqual([
    { point: 250, type: 'REWARD', expired: '31/12/26' },
    { point: 750, type: 'BOOKING', expired: '' },
  ])
})

test.each([
  [2, 4, '2-4'],
  [2, 2, 2],
  [0, 999, ''],
  [2, 999, '2-999'],
  [undefined, undefined, ''],
])(
  'a home in the wishlist for %s to %s guests shows "%s"',
  (displayCapacity, displayMaxCapacity, displayedCapacity) => {
    const store = signIn()
    store.dispatch(updateUserReducer({ wishlist: [makeHome('Tebet', { displayCapacity, displayMaxCapacity })] }))
    expect(getWishlist(store.getState())).toMatchObject([{ displayedCapacity }])
  },
)

test('selectors return the same value after an unrelated change', () => {
  const store = signIn()
  const selectors = [
    getUserData,
    getRumoraPoint,
    getRumoraPointHistory,
    getWishlist,
    getWishlistById,
    getAgentPartnerCommissions,
  ]
  const before = selectors.map(select => select(store.getState()))
  store.dispatch(setNetwork('OFFLINE'))
  store.dispatch(updateUserReducer({ isLoading: true }))
  selectors.forEach((select, index) => expect(select(store.getState())).toBe(before[index]))
})
