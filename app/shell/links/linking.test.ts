import { findFocusedRoute } from '@react-navigation/native'

import { updateSelectedAccommodation } from '@/homes/selectHome'
import { store } from '@/testing'

import { screenUrls, checkoutSteps } from '../../../e2e/screenUrls'
import { linking } from './linking'

const home = { name: 'app', state: { routes: [{ name: 'Profile' }] } }

const cardPage = { bidGenId: 'RMX60001', title: 'common.creditCard', blacklistBINS: ['421570'] }

test.each([
  [
    'contains its name and its text parameters',
    [home, { name: 'chat', params: { chatTemplateId: '7' } }],
    '/chat?chatTemplateId=7',
  ],
  [
    'is that of the screen below if it needs an object',
    [home, { name: 'chat', params: { topic: { id: '7' } } }],
    '/Profile',
  ],
  [
    'is that of the screen below if it needs a callback',
    [home, { name: 'login', params: { callback: () => 0 } }],
    '/Profile',
  ],
  ['is that of the screen below if it has none', [home, { name: 'payment' }, { name: 'guestModal' }], '/Profile'],
  [
    'contains the selected tab inside it',
    [{ name: 'app', state: { routes: [{ name: 'My Bookings', params: { tab: 'bookingHistory' } }] } }],
    '/My%20Bookings?tab=bookingHistory',
  ],
  [
    'contains the name of its stack',
    [home, { name: 'rumoraPoint', state: { index: 1, routes: [{ name: 'x' }, { name: 'rumoraPointFAQ' }] } }],
    '/rumoraPoint/rumoraPointFAQ',
  ],
  [
    'is that of the screen below if it does not say what the screen shows',
    [home, { name: 'accommodationList', params: { flexible: 'true' } }],
    '/Profile',
  ],
  [
    'does not contain initial parameters',
    [home, { name: 'payment', state: { routes: [{ name: 'creditCard', params: cardPage }] } }],
    '/payment/creditCard?bidGenId=RMX60001',
  ],
  [
    'does not contain parameters that only change its look',
    [home, { name: 'termsConditions', params: { isModal: true } }],
    '/termsConditions',
  ],
])('the URL of a screen %s', (_, routes, url) => {
  expect(linking.getPathFromState?.({ index: routes.length - 1, routes }, linking.config)).toBe(url)
})

test('the page of a home has the URL for sharing it, even while a screen without a URL covers it', () => {
  store.dispatch(updateSelectedAccommodation({ urlName: 'kenanga-12a', city: { urlName: 'jakarta' } }))
  const routes = [home, { name: 'accommodationDetail' }, { name: 'payment' }]
  expect(linking.getPathFromState?.({ index: 2, routes }, linking.config)).toBe('/property/jakarta/kenanga-12a')
})

test.each([
  ['/searchModal?from=exploreScreen&tourEvents=1', { from: 'exploreScreen' }],
  ['/bookingDetail?id=RMX20001&type=booking&onClose=x', { id: 'RMX20001', type: 'booking' }],
  ['/payment/danaDetail?bidGenId=RMX6&leave=x', { bidGenId: 'RMX6' }],
  ['/Promotions?scrollToTop=x', {}],
])('%s only passes on the parameters that belong in the URL', (url, params) => {
  const state = linking.getStateFromPath?.(url, linking.config)
  expect(state && findFocusedRoute(state)?.params).toEqual(params)
})

test('the list of payment methods is below a method that a URL opens', () => {
  const state = linking.getStateFromPath?.('/payment/bankTransfer?bidGenId=RMX6&provider=bca', linking.config)
  expect(state?.routes.at(-1)?.state?.routes).toMatchObject([
    { name: 'paymentScreen', params: { bidGenId: 'RMX6' } },
    { name: 'bankTransfer', params: { bidGenId: 'RMX6', provider: 'bca' } },
  ])
})

test.each([
  '/accommodationList?searchType=monthly',
  '/accommodationDetail/accommodationDetailScreen',
  '/bookingDetail?id=RMX20001&id=RMX20002',
])('%s does not open a screen, because it does not say of what', url => {
  expect(linking.getStateFromPath?.(url, linking.config)).toBeUndefined()
})

test('the journeys in Indonesian open every screen that has a URL', () => {
  const namesIn = (screens: object = {}): string[] =>
    Object.entries(screens as Record<string, string | { screens?: object }>).flatMap(([name, screen]) =>
      typeof screen === 'string' ? [screen && name] : namesIn(screen.screens),
    )
  const opened = [...Object.values(screenUrls), checkoutSteps].flatMap(paths =>
    paths.map(path => /([^/?]*)([?]|$)/.exec(path)?.[1]),
  )
  expect(opened.sort()).toEqual(namesIn(linking.config?.screens).sort())
})
