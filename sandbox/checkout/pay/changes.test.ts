import { orderWith } from '../../stays/records'
import { bidToPay } from '../../stays/replies'
import { statusOf } from '../../stays/rules'
import type { Order } from '../../stays/types'
import { clock, forgetPlans } from '../../core/clock'
import { buildWorld } from '../../core/collection'
import { runEvent } from '../../core/events'
import '../../stays/events'
import { lookForMoney } from './changes'
import './events'
import { cardStatus } from './replies'

beforeEach(() => {
  forgetPlans()
  clock.set(Date.parse('2027-06-01T10:00+07:00'), false)
  buildWorld()
})

/** The bid as the app gets it. */
function ask(order: Order) {
  lookForMoney(order)
  const { payment, booking } = bidToPay(order, '')
  return [payment?.status, booking !== undefined]
}

const happens = (type: string, order: string, more = {}) => runEvent({ type, order, ...more })

test.each([
  ['a virtual account is there at once', 'RMX30001', 0],
  ['a card after one more read', 'RMX30008', 1],
  ['pay-later after two more reads', 'RMX30006', 2],
])('The money from %s, and then the stay is booked', (_, code, reads) => {
  const order = orderWith(code)
  happens('payment.pay', code)
  for (let read = 0; read < reads; read++) expect(ask(order)).toEqual(['pending', false])
  expect(ask(order)).toEqual(['confirmed', true])
  expect(() => happens('payment.pay', code)).toThrow('nothing to pay')
})

test('Money that nobody asks for is there after a while', () => {
  happens('payment.pay', 'RMX30006')
  clock.set(clock.now() + 14_999, false)
  expect(statusOf(orderWith('RMX30006'))).toBe('needPayment')
  clock.set(clock.now() + 1, false)
  expect(statusOf(orderWith('RMX30006'))).toBe('approved')
})

test('Money can arrive before the booking', () => {
  happens('payment.pay', 'RMX30001', { book: false })
  expect(ask(orderWith('RMX30001'))).toEqual(['confirmed', false])
  happens('bid.book', 'RMX30001')
  expect(ask(orderWith('RMX30001'))).toEqual(['confirmed', true])
})

test('A card that is refused can be used again until the deadline', () => {
  const order = orderWith('RMX30008')
  happens('payment.refuse', 'RMX30008', { code: '503' })
  expect(order.payment && cardStatus(order.payment)).toMatchObject({ channel_response_code: '503' })
  expect(ask(order)).toEqual(['pending', false])
  happens('payment.deadline', 'RMX30008', { in: 1000 })
  clock.set(clock.now() + 1000, false)
  expect(ask(order)).toEqual([undefined, false])
  expect(() => happens('payment.pay', 'RMX30008')).toThrow('nothing to pay')
})

test('A paid bid waits for its host', () => {
  const order = orderWith('RMX30010')
  expect(bidToPay(order, '').auto).toBe(false)
  happens('bid.refuse', 'RMX30010')
  expect(statusOf(order)).toBe('rejected')
  happens('bid.accept', 'RMX30010')
  expect([statusOf(order), bidToPay(order, '').auto]).toEqual(['approved', true])
})
