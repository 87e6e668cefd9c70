import { updateSelectedAccommodation } from '@/homes/selectHome'
import { store } from '@/testing'

import { addresses, checkoutSteps } from '../../../e2e/addresses'
import { linking } from './linking'

const home = { name: 'app', state: { routes: [{ name: 'Profile' }] } }

const cardPage = { bidGenId: 'RMX60001', title: 'common.creditCard', blacklistBINS: ['421570'] }

test.each([
  ['its name and texts', [home, { name: 'chat', params: { chatTemplateId: '7' } }], '/chat?chatTemplateId=7'],
  ['those of the one below with a record', [home, { name: 'chat', params: { topic: { id: '7' } } }], '/Profile'],
  ['those of the one below with a callback', [home, { name: 'login', params: { callback: () => 0 } }], '/Profile'],
  ['those of the one below without an address', [home, { name: 'payment' }, { name: 'guestModal' }], '/Profile'],
  [
    'its stack too',
    [home, { name: 'rumoraPoint', state: { index: 1, routes: [{ name: 'x' }, { name: 'rumoraPointFAQ' }] } }],
    '/rumoraPoint/rumoraPointFAQ',
  ],
  [
    'those of the one below without a query',
    [home, { name: 'accommodationList', params: { flexible: '' } }],
    '/Profile',
  ],
  [
    'nothing that its screen begins with',
    [home, { name: 'payment', state: { routes: [{ name: 'creditCard', params: cardPage }] } }],
    '/payment/creditCard?bidGenId=RMX60001',
  ],
  ['nothing of how it looks', [home, { name: 'termsConditions', params: { isModal: true } }], '/termsConditions'],
])('the address of a screen holds %s', (_, routes, address) => {
  expect(linking.getPathFromState?.({ index: routes.length - 1, routes }, linking.config)).toBe(address)
})

test('a property has the address that is shared of it, also under what belongs to it', () => {
  store.dispatch(updateSelectedAccommodation({ urlName: 'kenanga-12a', city: { urlName: 'jakarta' } }))
  const routes = [home, { name: 'accommodationDetail' }, { name: 'payment' }]
  expect(linking.getPathFromState?.({ index: 2, routes }, linking.config)).toBe('/property/jakarta/kenanga-12a')
})

test('an address hands a screen nothing but the texts that it reads', () => {
  const state = linking.getStateFromPath?.('/searchModal?from=exploreScreen&tourEvents=1&tourEvents=2', linking.config)
  expect(state?.routes.at(-1)).toMatchObject({ name: 'searchModal', params: { from: 'exploreScreen' } })
  expect(state?.routes.at(-1)?.params).not.toHaveProperty('tourEvents')
})

test('the ways to pay are below the one that an address opens', () => {
  const state = linking.getStateFromPath?.('/payment/bankTransfer?bidGenId=RMX6&provider=bca', linking.config)
  expect(state?.routes.at(-1)?.state?.routes).toMatchObject([
    { name: 'paymentScreen', params: { bidGenId: 'RMX6' } },
    { name: 'bankTransfer', params: { bidGenId: 'RMX6', provider: 'bca' } },
  ])
})

test.each(['/accommodationList', '/accommodationDetail/accommodationDetailScreen'])('%s alone leads home', address => {
  expect(linking.getStateFromPath?.(address, linking.config)).toBeUndefined()
})

test('journeys in Bahasa open every screen that has an address', () => {
  const namesIn = (screens: object = {}): string[] =>
    Object.entries(screens as Record<string, string | { screens?: object }>).flatMap(([name, screen]) =>
      typeof screen === 'string' ? [screen && name] : namesIn(screen.screens),
    )
  const opened = [...Object.values(addresses), checkoutSteps].flatMap(paths =>
    paths.map(path => /([^/?]*)([?]|$)/.exec(path)?.[1]),
  )
  expect(opened.sort()).toEqual(namesIn(linking.config?.screens).sort())
})
