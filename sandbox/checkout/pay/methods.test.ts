import { methodCodes, paymentMethods as appMethods } from '@/stays/shared/paymentMethods'

import { buildWorld } from '../../core/collection'
import { orders } from '../../stays/records'
import { paymentMethods, wallets } from './records'

beforeAll(buildWorld)

test('The sandbox has every payment method of the app, and an open payment of citra on each waiting page', () => {
  const offered = paymentMethods.map(({ type, providers = [] }) => [type, ...providers.map(({ type }) => type)]).flat()
  expect(offered).toEqual(expect.arrayContaining(methodCodes))

  const open = orders.filter(({ user }) => user === 'citra').map(({ payment }) => payment?.paymentType)
  const pagesOf = (codes: typeof methodCodes) => new Set(codes.map(code => appMethods[code].waitingPage))
  expect(pagesOf(methodCodes.filter(code => open.includes(code)))).toEqual(pagesOf(methodCodes))
})

test('The web page of a wallet ends where the app closes it', () => {
  const paths = methodCodes.map(code => appMethods[code].returnPath && [code, appMethods[code].returnPath])
  const ownPaths = wallets.map(({ type, returnPath }) => [type, returnPath])
  expect(ownPaths).toEqual(expect.arrayContaining(paths.filter(Boolean)))
})
