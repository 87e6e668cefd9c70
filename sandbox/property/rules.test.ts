import { discountOf, firstFreeDay, fromPrice, installmentsOf, monthsIn, stayPrice } from './rules'

const room = { units: 1, freeFrom: '20270605', closed: [['20270610', '20270611']] as [string, string][] }
const booked = [
  { checkin: '20270620', checkout: '20270625' },
  { checkin: '20270622', checkout: '20270628' },
]

test.each([
  ['before the room is let at all', '20270601', 2, room, '20270605'],
  ['up to the morning on which it closes', '20270606', 4, room, '20270606'],
  ['into closed nights', '20270606', 5, room, '20270612'],
  ['up to the day of the next guest', '20270612', 8, room, '20270612'],
  ['into a booked stay', '20270612', 9, room, '20270628'],
  ['beside one booked stay in two rooms alike', '20270620', 2, { ...room, units: 2 }, '20270620'],
  ['beside two booked stays in two rooms alike', '20270620', 3, { ...room, units: 2 }, '20270625'],
  ['with no free day in time', '20270519', 2, room, undefined],
])('A stay %s begins on the first day that fits', (_, checkin, nights, asked, day) => {
  expect(firstFreeDay({ checkin, nights, maxDelay: 16 }, asked, booked)).toBe(day)
})

test('From-prices leave out rooms that are not let for such a stay', () => {
  const rooms = [
    { night: 900, month: 0, year: 0 },
    { night: 700, month: 9000, year: 0 },
  ]
  expect([fromPrice(rooms, 'daily'), fromPrice(rooms, 'monthly'), fromPrice(rooms, 'yearly')]).toEqual([700, 9000, 0])
})

test.each([
  ['nights', 'daily', '20270601', '20270604', 2400],
  ['months and extra days', 'monthly', '20270601', '20270806', 12_000 + 5 * 250],
  ['twelfths of a year', 'yearly', '20270601', '20281201', 90_000],
] as const)('A stay costs its %s', (_, type, checkin, checkout, price) => {
  expect(stayPrice({ night: 800, month: 6000, year: 60_000, extraDay: 250 }, type, { checkin, checkout })).toBe(price)
})

test('Instalments begin today, and add up to the price and the fees', () => {
  expect(installmentsOf(10_000, 50, { stay: 'yearly', months: 12, times: 3 }, '20270131')).toEqual([
    { dueDate: '20270131', amount: 3334, amountWithFee: 3384 },
    { dueDate: '20270531', amount: 3333, amountWithFee: 3333 },
    { dueDate: '20270930', amount: 3333, amountWithFee: 3333 },
  ])
  expect(installmentsOf(10_000, 50, { stay: 'yearly', months: 12, times: 1 }, '20270131')).toEqual([
    { dueDate: '20270131', amount: 10_000, amountWithFee: 10_000 },
  ])
})

test('Monthly stays are paid each month, however long they are', () => {
  const parts = installmentsOf(9000, 0, { stay: 'monthly', months: 6, times: 3 }, '20270131')
  expect(parts.map(({ dueDate }) => dueDate)).toEqual(['20270131', '20270228', '20270331'])
})

test.each([
  ['20270201', 28, 1],
  ['20270101', 45, 1],
  ['20270101', 90, 3],
  // If 92 nights are paid in three instalments, each covers 31 nights, rounded up.
  ['20270501', 31, 1],
  ['20270501', 10, 1],
])('A payment from %s for %s nights covers %s months', (checkin, nights, months) => {
  expect(monthsIn(checkin, nights)).toBe(months)
})

const nominal = { discountType: 'nominal', amount: 75, percentage: 0 } as const
const percentage = { discountType: 'percentage', amount: 0, percentage: 20, maxDiscount: 200 } as const

test.each([
  ['an amount', { ...nominal, perUnit: false }, 600, 3, 75],
  ['an amount for each night', { ...nominal, perUnit: true }, 1800, 3, 225],
  ['never more than the purchase', { ...nominal, perUnit: false }, 50, 1, 50],
  ['a percentage', { ...percentage, perUnit: false }, 800, 1, 160],
  ['a percentage up to its cap', { ...percentage, perUnit: false }, 2400, 3, 200],
  ['a percentage up to its cap for each night', { ...percentage, perUnit: true }, 2400, 3, 480],
  ['free nights', { ...nominal, perUnit: false, freeNights: 2 }, 1800, 3, 1200],
  ['no more free nights than there are', { ...nominal, perUnit: false, freeNights: 2 }, 600, 1, 600],
])('A coupon takes off %s', (_, coupon, purchase, count, discount) => {
  expect(discountOf(coupon, purchase, count, 600)).toBe(discount)
})
