import { appActionTypes } from '@/core/state/appActionTypes'
import { updateSelectedAccommodation } from '@/homes/selectHome'
import { doUpdateSearchList } from '@/search/actions'
import { getRecentProperties } from '@/search/shared/recentHomes'
import { makeHome, createStore } from '@/testing'

import { accommodationActionTypes } from './actionTypes'
import { homeLists } from './homeLists/homeLists'
import { nearbyBuildingsLoad, propertyLoad, roomsLoad } from './loads'
import type { PricedRoom } from './types'
import * as updates from './updates'
import { recentLoad } from './userLoads'

type Action = Parameters<ReturnType<typeof createStore>['dispatch']>[0]

function sliceAfter(...actions: Action[]) {
  const store = createStore()
  actions.forEach(store.dispatch)
  return store.getState().accommodationReducer
}

const room = { hotelRoomId: 'r1', roomName: 'Studio', roomCapacity: 2, directBookPrice: 500_000 }
const pricedRoom = { roomId: 'r1' } as PricedRoom
const coupon = { code: 'HEMAT50', discountType: 'nominal', amount: 50_000 } as const
const addOn = { _id: 'a1', price: 100_000 }
const recent = makeHome('KEN12A')

const opened = [
  roomsLoad.success({ accommodationRooms: [room] }),
  roomsLoad.failure('No answer'),
  updates.fetchCouponSuccess({ publicCoupon: coupon }),
  updates.updateAccommodationRoomDetail(pricedRoom),
  updates.setSelectedInstallmentTypeIndex({ selectedInstallmentTypeIndex: 2 }),
  updates.setSelectedAddOns([addOn]),
  recentLoad.success({ recentProps: [recent] }),
  nearbyBuildingsLoad.start(),
]

test('selecting a home clears the data of the previous one', () => {
  const next = { urlName: 'kemang-1', city: { urlName: 'jakarta' } }
  const { recentProps, subjects, ...page } = sliceAfter(...opened, updateSelectedAccommodation(next))
  const { recentProps: none, ...fresh } = sliceAfter()
  expect(page).toEqual({ ...fresh, selectedAccommodation: next })
  expect(none.data).toEqual([])
  expect(Object.values(subjects ?? {}).filter(Boolean)).toEqual([])
  expect(recentProps.data).toEqual([recent])
})

test('signing out clears the data of the user, but keeps the chosen room', () => {
  expect(sliceAfter(...opened, { type: appActionTypes.REQUEST_LOGOUT_DONE })).toMatchObject({
    recentProps: { data: [] },
    publicCoupon: null,
    isPublicCouponUsed: false,
    selectedAddOns: [],
    accommodationRoomDetail: { roomId: 'r1' },
  })
})

const apartments = homeLists.handpickedAccommodations
const error = { handpickedAccommodationError: 'No answer' }
const { SET_HANDPICKED_ACCOMMODATIONS, SET_HANDPICKED_ACCOMMODATION_ERROR } = accommodationActionTypes
const { SET_HANDPICKED_HOUSE_ACCOMMODATIONS } = accommodationActionTypes

test.each<[string, Action[], object]>([
  [
    'a home list has its own loading state',
    [apartments.start()],
    { isLoading: false, isLoadingHandpickedAccommodation: true, isLoadingHandpickedHouseAccommodation: false },
  ],
  [
    'the result of another list ends neither the loading of this list nor that of the home',
    [
      propertyLoad.start(),
      apartments.start(),
      { type: SET_HANDPICKED_HOUSE_ACCOMMODATIONS, payload: { handpickedHouseAccommodations: [] } },
    ],
    { isLoading: true, isLoadingHandpickedAccommodation: true },
  ],
  [
    'a failure ends the loading of a list',
    [apartments.start(), { type: SET_HANDPICKED_ACCOMMODATION_ERROR, payload: error }],
    { isLoadingHandpickedAccommodation: false, ...error },
  ],
  [
    'a loaded list clears its earlier error',
    [
      { type: SET_HANDPICKED_ACCOMMODATION_ERROR, payload: error },
      { type: SET_HANDPICKED_ACCOMMODATIONS, payload: { handpickedAccommodations: [] } },
    ],
    { handpickedAccommodationError: null },
  ],
  [
    'recent homes are kept after a failure',
    [recentLoad.success({ recentProps: [recent] }), recentLoad.start(), recentLoad.failure('No answer')],
    { recentProps: { data: [recent] }, recentPropsError: 'No answer', isLoadingRecent: false },
  ],
])('%s', (_, actions, result) => {
  expect(sliceAfter(...actions)).toMatchObject(result)
})

test('recent homes have a price for the type of stay in the results, a distance and a mark for network homes', () => {
  const store = createStore()
  store.dispatch(doUpdateSearchList({ stayDurationType: 'yearly' }))
  const near = { ...recent, distance: 0.9999, displayYearlyPrice: 30_000_000, expediaId: '' }
  const picture = { _id: 'p1', c_url: 'https://pictures/far.jpg' }
  const far = { ...recent, distance: 1, expediaId: 'e1', profilePicture: picture }
  store.dispatch(recentLoad.success({ recentProps: [near, far] }))

  expect(getRecentProperties(store.getState()).data).toMatchObject([
    {
      distance: '999 m',
      price: { convertedFinalPrice: 'IDR 30,000,000', installmentPrice: 'IDR 2,500,000' },
      profilePicture: '',
      isExpedia: false,
      isWishlist: false,
    },
    { distance: '1.00 km', profilePicture: picture.c_url, galleryImage: [picture.c_url], isExpedia: true },
  ])
})
