import { clock, cancelAllTasks } from '../../core/clock'
import { buildWorld } from '../../core/collection'
import { runEvent } from '../../core/events'
import '../../stays/events'
import { orderWith } from '../../stays/records'
import { bidToPay } from '../../stays/replies'
import { statusOf } from '../../stays/rules'
import type { Order } from '../../stays/types'
import { countStatusRequest } from './changes'
import './events'
import { cardStatus } from './replies'

beforeEach(() => {
  cancelAllTasks()
  clock.set(Date.parse('2027-06-01T10:00+07:00'), false)
  buildWorld()
})

/** Requests a bid, as the app does. Returns the status of the payment, and whether the bid is booked. */
function requestBid(order: Order) {
  countStatusRequest(order)
  const { payment, booking } = bidToPay(order, '')
  return [payment?.status, booking !== undefined]
}

const happens = (type: string, order: string, more = {}) => runEvent({ type, order, ...more })

test.each([
  ['a virtual account arrives at once', 'RMX30001', 0],
  ['a card arrives after one more request', 'RMX30008', 1],
  ['pay-later arrives after two more requests', 'RMX30006', 2],
])('The money from %s, and then the stay is booked', (_, code, reads) => {
  const order = orderWith(code)
  happens('payment.pay', code)
  for (let read = 0; read < reads; read++) expect(requestBid(order)).toEqual(['pending', false])
  expect(requestBid(order)).toEqual(['confirmed', true])
  expect(() => happens('payment.pay', code)).toThrow('nothing to pay')
})

test('A payment is confirmed after a while even if the app never requests its status', () => {
  happens('payment.pay', 'RMX30006')
  clock.set(clock.now() + 14_999, false)
  expect(statusOf(orderWith('RMX30006'))).toBe('needPayment')
  clock.set(clock.now() + 1, false)
  expect(statusOf(orderWith('RMX30006'))).toBe('approved')
})

test('An order can be paid and not booked yet', () => {
  happens('payment.pay', 'RMX30001', { book: false })
  expect(requestBid(orderWith('RMX30001'))).toEqual(['confirmed', false])
  happens('bid.book', 'RMX30001')
  expect(requestBid(orderWith('RMX30001'))).toEqual(['confirmed', true])
})

test('An order with a refused card can still be paid until the deadline', () => {
  const order = orderWith('RMX30008')
  happens('payment.refuse', 'RMX30008', { code: '503' })
  expect(order.payment && cardStatus(order.payment)).toMatchObject({ channel_response_code: '503' })
  expect(requestBid(order)).toEqual(['pending', false])
  happens('payment.deadline', 'RMX30008', { in: 1000 })
  clock.set(clock.now() + 1000, false)
  expect(requestBid(order)).toEqual([undefined, false])
  expect(() => happens('payment.pay', 'RMX30008')).toThrow('nothing to pay')
})

test('A paid order waits for its host', () => {
  const order = orderWith('RMX30010')
  expect(bidToPay(order, '').auto).toBe(false)
  happens('bid.refuse', 'RMX30010')
  expect(statusOf(order)).toBe('rejected')
  happens('bid.accept', 'RMX30010')
  expect([statusOf(order), bidToPay(order, '').auto]).toEqual(['approved', true])
})
