import type { BookingRecord } from '../types'
import { buttonsOf, canSetTimes, type CardButton } from './cardButtons'

type Stay = Parameters<typeof buttonsOf>[0]

const key = { rpmRoomKey: '4711' }
const network = { externalSource: 'expedia' as const }

test.each<[string, Partial<Omit<Stay, 'booking'>>, Partial<BookingRecord> | undefined, CardButton[]]>([
  ['an unpaid order', { status: 'needPayment' }, undefined, ['status']],
  ['an order that the host has refused', { status: 'rejected' }, {}, ['status']],
  ['an accepted order without a booking', {}, undefined, ['status']],
  ['a stay before its check-in opens', {}, { rpmCheckinStatus: 0 }, ['checkIn', 'detail']],
  [
    'a stay with staff',
    { opsId: '7', extendable: true },
    { rpmCheckinStatus: 1 },
    ['call', 'checkIn', 'detail', 'extend'],
  ],
  ['a stay with a key', { opsId: '7' }, { rpmCheckinStatus: 5, ...key }, ['call', 'doorCode', 'detail']],
  ['a guest who is in', { opsId: '7' }, { rpmCheckinStatus: 2, ...key }, ['doorCode', 'detail']],
  ['a guest without a key', {}, { rpmCheckinStatus: 2 }, ['detail']],
  ['a stay of the hotel network', { network, opsId: '7', extendable: true }, { rpmCheckinStatus: 1 }, ['detail']],
  [
    'a stay in a hotel that takes messages',
    { network: { ...network, messageCenter: 'https://…' } },
    {},
    ['message', 'detail'],
  ],
  ['a booking that its guest has taken over', { opsId: '7' }, { claimData: {}, rpmCheckinStatus: 1 }, []],
])('%s', (_, more, booking, buttons) => {
  const stay = { status: 'approved', booking: booking && { _id: 'b1', ...booking }, ...more } as Stay
  expect(buttonsOf(stay)).toEqual(buttons)
  expect(canSetTimes(stay)).toBe(buttons.includes('checkIn') && booking?.rpmCheckinStatus === 1)
})
