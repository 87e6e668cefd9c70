/** @jest-environment node */
import { ask, useSandbox } from '../core/testing'
import { orderWith } from './records'

useSandbox()

let key: string
beforeAll(async () => {
  const { body } = await ask('POST', 'api/users/login', { email: 'budi@example.com', password: 'rahasia123' })
  key = (body as { data: { key: string } }).data.key
})

const read = async (path: string) => (await ask('GET', `api/${path}${path.includes('?') ? '&' : '?'}key=${key}`)).body

test('Users can open the entries of their lists, but no bookings of other users', async () => {
  const list = (await read('bookings/userBookingList?type=newActive&page=1')) as { data: { _id: string }[] }
  expect(list).toMatchObject({ dataCount: 7, installmentSales: [{ rentPrice: 48_000_000 }] })
  const [first] = list.data
  expect(await read(`bookings/${first?._id}`)).toMatchObject({ data: { _id: first?._id, type: 'booking' } })
  expect(await read(`bids/${orderWith('RMX20001').bidId}`)).toMatchObject({ data: { booking: { genId: 'RMX20001' } } })
  expect(await read(`bookings/${orderWith('RMX50001').bookingId}`)).toMatchObject({ status: 'failed' })
  expect(await read('bookings/userBookingList?type=history&page=3')).toMatchObject({ dataCount: 17, data: [{}] })
})
