import { addDays, addMonths, type Day } from '@/core/time/day'

import { users, type User } from '../account/records'
import { clock, DAY, day, cancelAllTasks, startOf } from '../core/clock'
import { buildWorld, findOne } from '../core/collection'
import { coupons } from '../property/coupons'
import { propertyCalled } from '../property/records'
import { orderWith } from '../stays/records'
import { bidReply } from '../stays/replies'
import { statusOf } from '../stays/rules'
import { services } from '../stays/services/records'
import type { Order, Payment } from '../stays/types'
import { checkOut } from './checkout'
import type { CheckoutForm } from './form'
import { pay } from './pay/changes'
import { changeAddOns, placeBid } from './unit/bid'
import type { BidForm } from './unit/form'
import { rememberGuests } from './unit/searchedGuests'

let ayu: User

beforeEach(() => {
  cancelAllTasks()
  clock.set(Date.parse('2027-06-01T10:00+07:00'), false)
  buildWorld()
  ayu = findOne(users, { genId: 'ayu' })
})

function bidFor(unit: string, price: number, overrides: Partial<BidForm> = {}) {
  const { _id, rooms } = propertyCalled(unit)
  const { rate, hotelRoomId = '' } = rooms[0] ?? {}
  const form = {
    hotelId0: _id,
    hotelRoomId0: hotelRoomId,
    formattedCheckinDate: day(40),
    formattedCheckoutDate: day(42),
    stayDurationType: 'daily',
    price,
    sesId: 'one',
    expediaRateId: rate?.id,
    expediaToken: rate?.beds[0]?.token,
    ...overrides,
  }
  return placeBid(form as BidForm, ayu)
}

/** Places a bid and returns its order. Throws if the bid is refused. */
function orderFrom(...bid: Parameters<typeof bidFor>): Order {
  const order = bidFor(...bid)
  if (!order) throw new Error('There is no order')
  return order
}

function nights(formattedCheckinDate: Day, formattedCheckoutDate: Day) {
  return { formattedCheckinDate, formattedCheckoutDate }
}

function errorOf(act: () => unknown): unknown {
  try {
    return act()
  } catch (error) {
    return error
  }
}

const form = (paymentType: string, amount: number, overrides: Partial<CheckoutForm> = {}) =>
  ({
    paymentType,
    transData: { transaction_details: { order_id: '', gross_amount: amount } },
    contactName: 'Ayu Lestari',
    contactEmail: 'ayu@example.com',
    contactPhone: '628125550001',
    ...overrides,
  }) as CheckoutForm

test.each([
  ['another price', 'SRI05B', 400_000, {}, 'j6vt47kg', 'price'],
  ['an offer below the lowest price', 'SRI12C', 399_500, {}, 'j6vt47kg', 'price'],
  ['a stay type that the room does not offer', 'SRI14E', 0, { stayDurationType: 'monthly' }, 'j6vt47kg', 'no longer'],
  ['taken nights', 'JKT04', 0, nights('20270601', '20270602'), 'j6vt47kg', 'no longer'],
  ['a day that has passed', 'SRI05B', 500_000, nights('20270531', '20270602'), 'j6vt47kg', 'passed'],
  ['an end before its beginning', 'SRI05B', 500_000, nights('20270711', '20270710'), 'j6vt47kg', 'ends after'],
  ['an end after the contract of the home', 'KEN20F', 0, nights('20270711', '20280711'), 'j6vt47kg', '1 Feb 2028'],
  ['another price in a partner hotel', 'BAL01', 1, {}, 'price_mismatch', 'price'],
  ['another rate in a partner hotel', 'BAL01', 1_210_000, { expediaRateId: 'other' }, 'price_mismatch', 'price'],
] as const)('a bid with %s is refused', (_, unit, price, overrides, errorCode, reason) => {
  const message = expect.stringContaining(reason) as string
  expect(errorOf(() => bidFor(unit, price, overrides))).toMatchObject({ errorCode, message })
})

test('The same bid is refused for a few seconds', () => {
  bidFor('SRI05B', 500_000)
  expect(errorOf(() => bidFor('SRI05B', 500_000))).toMatchObject({ errorCode: 'offer2fast' })
  clock.set(clock.now() + 3000, false)
  expect(orderFrom('SRI05B', 500_000).genId).toBe('RMX60002')
})

test('Partner hotels sell no rooms for tonight after nine in the evening', () => {
  const tonight = { formattedCheckinDate: day(0), formattedCheckoutDate: day(1) }
  clock.set(Date.parse('2027-06-01T20:59+07:00'), false)
  expect(bidFor('BAL01', 1_210_000, tonight)).toBeDefined()
  clock.set(Date.parse('2027-06-01T21:00+07:00'), false)
  expect(bidFor('BAL01', 1_210_000, tonight)).toBeUndefined()
})

test('A bid has the guests of the last search, and its add-ons are charged for the whole stay', () => {
  rememberGuests('one', { adults: 3, childAges: [4] })
  const modem = findOne(services, { code: 'modem' }).subItem?.[0]
  const linen = findOne(services, { code: 'linen' })
  const order = orderFrom('SRI08D', 4_000_000, {
    stayDurationType: 'monthly',
    formattedCheckoutDate: addDays(addMonths(day(40), 2), 3),
    addOnIds: [linen._id, modem?._id ?? ''],
  })
  expect([order.adults, order.childAges]).toEqual([3, [4]])
  expect(order.fees.map(({ hotelAdditionalItemId: id, amount }) => [id, amount])).toEqual([
    [modem?._id, 2 * 100_000 + 3 * 8000],
    [linen._id, 2 * 300_000],
  ])
})

test('An extension has no deposit', () => {
  const parent = orderWith('RMX20001')
  const stay = { formattedCheckinDate: parent.checkout, formattedCheckoutDate: day(150) }
  const order = orderFrom('MAT08B', 350_000, { ...stay, parentBookingId: parent.bookingId })
  const { selectedHotels, parentBooking } = bidReply(order, '')
  expect(parentBooking).toBe(parent.bookingId)
  expect(selectedHotels[0]).toMatchObject({ deposit: false, depositAmount: 0 })
})

test('The checkout accepts only the amount that is due, and replaces an unpaid payment', () => {
  const order = orderFrom('SRI05B', 500_000)
  expect(() => checkOut(order, ayu, form('gopay', 1_000_000))).toThrow('1000000, but 1050000')
  checkOut(order, ayu, form('gopay', 1_050_000))
  checkOut(order, ayu, form('ovo', 2_050_000, { payDeposit: 1 }))
  expect(order.payment).toMatchObject({ paymentType: 'ovo', status: 'pending', amount: 1_050_000, deposit: 1_000_000 })

  const { _id: couponId } = findOne(coupons, { code: 'DISKON10' })
  checkOut(order, ayu, form('dana', 950_000, { couponId }))
  expect(order.payment?.coupons).toEqual([{ code: 'DISKON10', amount: 100_000 }])
  const { _id: monthly } = findOne(coupons, { code: 'BULANAN' })
  expect(() => checkOut(order, ayu, form('dana', 800_000, { couponId: monthly }))).toThrow('monthly')
})

test('A stay that is paid only with points is booked at once', () => {
  const order = orderFrom('CEN04', 50_000)
  checkOut(order, ayu, form('point', 0, { transData: undefined, point: 400 }))
  expect(statusOf(order)).toBe('approved')
  expect(ayu.points.reduce((sum, { point }) => sum + point, 0)).toBe(600)
  expect(() => checkOut(order, ayu, form('gopay', 100_000))).toThrow('paid already')
  const another = orderFrom('CEN04', 50_000, nights('20270801', '20270803'))
  expect(() => checkOut(another, ayu, form('point', 0, { transData: undefined, point: 800 }))).toThrow('points')
})

test('A paid stay by the night earns points, which expire after a year', () => {
  const order = orderFrom('SRI05B', 500_000)
  checkOut(order, ayu, form('gopay', 1_050_000))
  pay(order, order.payment as Payment)
  expect(ayu.points.at(-1)).toEqual({ point: 42, type: 'BOOKING', dateExpired: startOf(day(365)) })
})

test('Nights are sold only once: after a payment all other orders for them are refused', () => {
  const [first, second] = [ayu, findOne(users, { genId: 'budi' })].map((user, index) => {
    const order = orderFrom('SRI05B', 500_000, { sesId: String(index) })
    checkOut(order, user, form('gopay', 1_050_000))
    return order
  })
  const third = orderFrom('SRI05B', 500_000, { sesId: 'three' })
  if (!first?.payment || !second) throw new Error('There is no order')
  pay(first, first.payment)
  expect(statusOf(second)).toBe('rejected')
  expect(() => checkOut(third, ayu, form('gopay', 1_050_000))).toThrow('Somebody else')
  expect(errorOf(() => bidFor('SRI05B', 500_000, { sesId: 'four' }))).toMatchObject({ errorCode: 'j6vt47kg' })
})

test('A checkout that stays open overnight sells no night that has passed', () => {
  const order = orderFrom('SRI05B', 500_000, nights(day(0), day(2)))
  clock.set(clock.now() + DAY, false)
  expect(() => checkOut(order, ayu, form('gopay', 1_050_000))).toThrow('date has passed')
})

test('Points and coupons of an unpaid order cannot be used for another one', () => {
  const { _id: couponId } = findOne(coupons, { code: 'BAGI100' })
  checkOut(orderFrom('SRI05B', 500_000), ayu, form('gopay', 950_000, { couponId }))
  const other = orderFrom('SRI05B', 500_000, nights('20270801', '20270803'))
  expect(() => checkOut(other, ayu, form('gopay', 950_000, { couponId }))).toThrow('used this coupon')

  checkOut(orderFrom('CEN04', 50_000), ayu, form('gopay', 0, { transData: undefined, point: 300 }))
  expect(() => checkOut(other, ayu, form('gopay', 0, { transData: undefined, point: 800 }))).toThrow('points')
})

test('A coupon can waive the deposit, and add-ons cannot change once the payment has begun', () => {
  const { _id: couponId } = findOne(coupons, { code: 'TANPADEPO' })
  const order = orderFrom('SRI14E', 600_000)
  changeAddOns(order, [])
  checkOut(order, ayu, form('gopay', 1_100_000, { couponId }))
  expect(bidReply(order, '').depositStatus).toBe('')
  expect(() => changeAddOns(order, [])).toThrow('payment')
})
