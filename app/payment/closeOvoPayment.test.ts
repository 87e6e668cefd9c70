/*
 * Runs closeOvoPayment once for each row of a table and checks where the guest ends up. A row
 * supplies the bid that the played network returns, the page expected and the expected value of
 * paymentReducer.revision. The order inside a run matters: the thunk starts, its request is caught
 * and answered, and only then is its end awaited.
 */
import type { Bid } from '@/checkout/types'
import { clock } from '@/core/clock'
import { NavigationService } from '@/core/navigation'
import { allowMoves, playNetwork, storeBid } from '@/core/testing'

import { closeOvoPayment } from './closeOvoPayment'

/**
 * A function, so the minute counts from the moment a row builds its bid and not from loading the
 * module.
 */
const ahead = () => clock.now() + 60_000
const pending = { status: 'pending', paymentType: 'ovo' }

test.each<[end: string, bid: () => Bid | 'none' | 'no reply', opened: string, failures: number]>([
  ['booked', () => ({ auto: true, booking: 'b1', payment: pending }), 'booking b1', 0],
  ['paid, not booked yet', () => ({ payment: { ...pending, status: 'confirmed' } }), 'bid bid', 0],
  ['still to be paid', () => ({ payment: { ...pending, paymentData: { dateExpired: ahead() } } }), 'My Bookings', 0],
  ['still to be paid, by the time of the bid', () => ({ dateExpired: ahead(), payment: pending }), 'My Bookings', 0],
  ['too late', () => ({ payment: { ...pending, paymentData: { dateExpired: 1 } } }), 'My Bookings', 1],
  ['refused by the host', () => ({ status: 'rejected', dateExpired: ahead(), payment: pending }), 'My Bookings', 1],
  ['no such bid', () => 'none', 'My Bookings', 0],
  ['no answer', () => 'no reply', 'My Bookings', 0],
])('whoever leaves OVO when the order is %s', async (_, makeBid, opened, failures) => {
  allowMoves()
  // The rows share this spy, so the reset keeps moves of an earlier row out of the count below.
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReset().mockReturnValue(true)
  const { nextCall } = playNetwork()
  const store = storeBid()
  // Not awaited here, since the thunk cannot end before its request is answered.
  const closing = store.dispatch(closeOvoPayment('RMX60001'))
  const call = await nextCall('bids/getForBookNow')
  const bid = makeBid()
  if (bid === 'no reply') call.drop()
  else call.answer({ status: 'success', data: bid === 'none' ? null : { _id: 'bid', genId: 'RMX60001', ...bid } })
  await closing

  // The default empty list lets a run without any move fail at the expectation instead of while
  // unpacking.
  const [[route, params] = []] = navigate.mock.calls as unknown as [string, Record<string, string>][]
  expect(navigate).toHaveBeenCalledTimes(1)
  expect(route === 'bookingDetail' ? `${params?.type} ${params?.id}` : params?.screen).toBe(opened)
  expect(store.getState().paymentReducer.revision).toBe(failures)
})
