import { addMonths } from '@/core/time/day'
import { hasInternet } from '@/stays/page/stayRules'
import type { BookingRecord } from '@/stays/types'

import { newPayment } from '../checkout/pay/payment'
import { makeOrder } from '../checkout/unit/order'
import { clock, day } from '../core/clock'
import { buildWorld } from '../core/collection'
import { idOf } from '../core/id'
import { propertyCalled } from '../property/records'
import type { Room } from '../property/types'
import { book } from './changes'
import { orders, orderWith } from './records'
import { activeEntry, bookingReply } from './replies'
import { activeOrders, checkinStatus, extendableOrders, pastOrders, statusOf } from './rules'
import { addOnFees } from './services/prices'
import { services } from './services/records'

const now = Date.parse('2027-06-01T10:00+07:00')
clock.set(now, false)
buildWorld()

const codes = (list: { genId: string }[]) => list.map(({ genId }) => genId)

test('Each sample user has the right current orders, the unpaid ones first, and the right past stays', () => {
  expect(codes(orders).filter((code, index, all) => all.indexOf(code) < index)).toEqual([])
  expect(codes(activeOrders(orders, 'budi', day(0), now))).toEqual([
    'RMX20006',
    'RMX20001',
    'RMX20003',
    'RMX20004',
    'RMX20007',
    'RMX20002',
    'RMX20005',
  ])
  expect(codes(activeOrders(orders, 'citra', day(0), now))).toEqual([
    ...Array.from({ length: 8 }, (_, index) => `RMX3000${index + 1}`),
    'RMX30010',
    'RMX30011',
    'RMX30009',
  ])
  expect(codes(activeOrders(orders, 'ayu', day(0), now))).toEqual([])
  expect(pastOrders(orders, 'budi', day(0))).toHaveLength(17)
  expect(codes(pastOrders(orders, 'ayu', day(0)))).toEqual(['RMX50001'])
  const { property } = orderWith('RMX40001')
  expect(codes(extendableOrders(orders, 'joko', property, day(20)))).toEqual(['RMX40001', 'RMX40002'])
  expect(codes(extendableOrders(orders, 'joko', property, day(21)))).toEqual([])
})

test.each([
  ['RMX20001', 'approved', 2, 'received'],
  ['RMX20002', 'approved', 1, 'needPayment'],
  ['RMX20005', 'approved', 0, undefined],
  ['RMX10001', 'approved', 2, 'refunded'],
  ['RMX30001', 'needPayment', 0, undefined],
  ['RMX30009', 'needPayment', 0, undefined],
  ['RMX30010', 'pending', 0, undefined],
  ['RMX30011', 'rejected', 0, undefined],
])('The order %s is %s', (code, status, checkin, deposit) => {
  const order = orderWith(code)
  expect([statusOf(order), checkinStatus(order, day(0)), order.deposits[0]?.status]).toEqual([status, checkin, deposit])
})

test('The guest of RMX20001 has checked in and paid the first of three instalments', () => {
  const order = orderWith('RMX20001')
  const { booking, installmentData, ...entry } = activeEntry(order, 'http://sandbox')
  expect(entry).toMatchObject({ _id: order.bookingId, type: 'booking', bidId: '', rpmInventoryChecked: 'pending' })
  expect(installmentData?.installments.map(({ status, amount }) => [status, amount])).toEqual([
    ['PAID', 3_500_000],
    ['PENDING', 3_500_000],
    ['PENDING', 3_500_000],
  ])
  expect(booking).toMatchObject({ rpmReservationId: order.reservation, rpmCheckinStatus: 2 })
  expect(booking).not.toHaveProperty('claimData', expect.anything())
  expect(order.doorCode).toMatch(/^\d{6}$/)
})

test('A stay shows the amount that was paid at the checkout, and the cleaning that was bought there', () => {
  const property = propertyCalled('SRI08D')
  const stay = { checkin: day(5), checkout: addMonths(day(5), 6) }
  const offered = services.filter(({ code }) => ['cleaning', 'linen'].includes(code))
  const ids = offered.map(({ _id }) => _id)
  const addOns = addOnFees(ids, offered, 'monthly', stay)
  const order = makeOrder('RMX1', property, property.rooms[0] as Room, {
    ...stay,
    stayDurationType: 'monthly',
    times: 3,
    addOns,
  })
  order.payment = newPayment(order, { paymentType: 'virtual_account', amount: 9_500_000 })
  Object.assign(order.plan?.[0] ?? {}, { paid: true })
  book(order)

  const { installmentData } = bookingReply(order, '')
  expect(installmentData?.installments.map(({ amountWithFee }) => amountWithFee)).toEqual([
    9_500_000, 8_000_000, 8_000_000,
  ])
  expect(installmentData?.totalPrice).toBe(25_500_000)
  // The linen includes four visits a month.
  expect(order.care?.cleaning.points).toBe(4 + 6 * 4)
})

const modem = idOf('packages', '30 GB 180000')

test.each([
  ['daily', [], true],
  ['yearly', [], false],
  ['yearly', [{ title: 'Modem Rental 30 GB', amount: 0, type: '', hotelAdditionalItemId: modem }], true],
] as const)('A %s stay with the add-ons %j has internet: %s', (stayDurationType, addOns, isOnline) => {
  const property = propertyCalled('SRI08D')
  const stay = { checkin: day(5), checkout: day(370), stayDurationType, addOns: [...addOns] }
  const booking = bookingReply(makeOrder('RMX1', property, property.rooms[0] as Room, stay), '')
  expect([hasInternet(booking as BookingRecord), booking.hotel.internetInfo !== undefined]).toEqual([
    isOnline,
    isOnline,
  ])
})

test('Only a booking in a partner hotel has the details of one', () => {
  expect(bookingReply(orderWith('RMX20005'), 'http://sandbox').flagAPI).toMatchObject({
    externalSource: 'expedia',
    expediaSellPrice: 3 * 1_210_000,
    childAges: [5],
    messageCenter: 'http://sandbox/rumora/messages/RMX20005',
  })
  expect(bookingReply(orderWith('RMX20002'), 'http://sandbox').flagAPI).toBeUndefined()
})
