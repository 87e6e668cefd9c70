import type { Order } from '../stays/types'
import { amountDue } from './amount'

const daily = {
  checkin: '20270601',
  checkout: '20270604',
  stayDurationType: 'daily',
  price: 300_000,
  dailyPrice: 0,
  fees: [],
  adults: 2,
} as const
const monthly = {
  ...daily,
  checkout: '20270706',
  stayDurationType: 'monthly',
  price: 900_000,
  dailyPrice: 20_000,
} as const
const plan = [{ amount: 1_000_000 }, { amount: 500_000 }] as Order['plan']

const card = { paymentType: 'credit_card', discount: 0 }
const transfer = { paymentType: 'bank_transfer', discount: 0 }

test.each([
  ['nights', daily, transfer, 900_000, 0],
  ['as many nights as a month has', { ...daily, checkout: '20270701' }, transfer, 9_000_000, 0],
  ['a month and extra days', monthly, transfer, 1_000_000, 0],
  ['the first payment of a plan', { ...monthly, plan }, transfer, 1_000_000, 0],
  ['nights by card', daily, card, 900_000, 0],
  ['a month by card', monthly, card, 1_030_928, 30_928],
  ['a month in instalments', monthly, { ...card, percentage: 5 }, 1_052_632, 52_632],
  ['a month by pay-later', monthly, { ...transfer, paymentType: 'kredivo' }, 1_022_550, 22_550],
  ['a stay that costs less than its discount', daily, { ...card, discount: 1_000_000 }, 0, 0],
  ['fees', { ...daily, fees: [{ title: 'Cleaning Fee', amount: 50_000, type: '' }] }, transfer, 950_000, 0],
  ['extra guests up to the capacity of the room', { ...daily, adults: 6 }, transfer, 900_000 + 300_000, 0],
] as const)('The amount due for %s', (_, order, choice, amount, fee) => {
  const room = { roomCapacity: 4, maxCapacity: 5, pricePerPerson: 100_000, multiplyByGuest: false }
  const due = amountDue({ ...order, fees: [...order.fees] }, { property: { propertyType: 'apartment' }, room }, choice)
  expect(due).toEqual({ amount, fee })
})
