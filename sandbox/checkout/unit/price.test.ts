import type { Property, Room } from '../../property/types'
import { depositFor } from './deposit'
import { bidPrice, feesOf } from './price'

const room = { night: 800, month: 6000, year: 72_000, extraDay: 250 } as Room
const month = { checkin: '20270601', checkout: '20270701' }
const year = { checkin: '20270601', checkout: '20280601' }

test.each([
  ['a night', 'daily', { checkin: '20270601', checkout: '20270604' }, undefined, 800, undefined],
  ['a month', 'monthly', month, undefined, 6000, undefined],
  ['a month, and its plan beside it', 'monthly', month, 1, 6000, [6000]],
  ['the first payment of a year', 'yearly', year, 3, 24_000, [24_100, 24_000, 24_000]],
  ['a whole year paid at once', 'yearly', year, undefined, 72_000, [72_000]],
] as const)('The price of a bid is for %s', (_, type, stay, times, price, parts) => {
  const fees = [{ title: 'Cleaning Fee', amount: 100, type: '' }]
  const bid = bidPrice(room, { type, stay, times, fees, today: '20270525' })
  expect([bid.price, bid.plan?.map(({ amountWithFee }) => amountWithFee)]).toEqual([price, parts])
})

test.each([
  ['daily', false, ['Cleaning Fee', 'Internet Charges']],
  ['monthly', false, ['Cleaning Fee']],
  ['daily', true, ['Internet Charges']],
] as const)('A %s stay (extension: %s) has the fees %j', (type, isExtension, titles) => {
  const fees = ['Cleaning Fee', 'Internet Charges'].map(title => ({ title, amount: 50 }))
  expect(feesOf({ fees }, type, isExtension).map(({ title }) => title)).toEqual(titles)
})

const premium = 'RUMORA PREMIUM'
const auto = { daily: 0, monthly: 0, yearly: 0, auto: true }
const stored = (monthly: number, yearly = 0) => ({ daily: 0, monthly, yearly, auto: false })

test.each([
  ['daily, premium', 'daily', 720_000, 0, { deposit: auto, badge: premium }, 700_000],
  ['daily, cheap premium', 'daily', 180_000, 0, { deposit: auto, badge: premium }, 300_000],
  ['daily, dear premium', 'daily', 1_450_000, 0, { deposit: auto, badge: premium }, 1_000_000],
  ['daily', 'daily', 720_000, 0, { deposit: auto }, 200_000],
  ['two months', 'monthly', 4_000_000, 2, { deposit: auto }, 3_000_000],
  ['three months', 'monthly', 4_000_000, 3, { deposit: auto }, 4_500_000],
  ['three dear months', 'monthly', 8_000_000, 3, { deposit: auto }, 8_400_000],
  ['a stored amount for a month', 'monthly', 0, 1, { deposit: stored(1_000_000) }, 3_000_000],
  ['a stored amount for three months', 'monthly', 0, 3, { deposit: stored(2_000_000) }, 4_000_000],
  ['a stored amount for half a year', 'monthly', 0, 6, { deposit: stored(6_000_000) }, 12_000_000],
  ['a year', 'yearly', 60_000_000, 12, { deposit: auto }, 6_000_000],
  ['a house', 'monthly', 0, 1, { deposit: stored(2_000_000), propertyManagementType: 'REALTY' }, 2_500_000],
  ['a home of a partner', 'daily', 900_000, 0, { propertyManagementType: 'RTR' }, 0],
  ['a month without deposit', 'monthly', 5_000_000, 1, {}, 0],
] as const)('The deposit for %s', (_, type, price, months, overrides, amount) => {
  const property = { propertyManagementType: 'RPM', ...overrides } as Property
  const checkout = `2027${String(1 + months).padStart(2, '0')}03`
  const stay = { checkin: '20270103', checkout: months === 12 ? '20280103' : checkout }
  expect(depositFor(property, { night: price, month: price, year: price }, type, stay)).toBe(amount)
})
