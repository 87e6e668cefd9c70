import type { BookingRecord } from '../types'
import { hasInternet } from './stayRules'

const noted = (value: string) => ({ hotelRoom: { monthlyGeneratedNotes: [{ name: 'Internet', value }] } })

/** The backend may send something else in place of an empty list. */
const withoutLists = { additionalFees: {}, hotelRoom: { monthlyGeneratedNotes: {} } } as BookingRecord

test.each<[boolean, Partial<BookingRecord>]>([
  [true, noted('true')],
  [true, { ...noted('false'), additionalFees: [{ title: 'INTERNET 30 Mbps' }] }],
  [true, { is_rent_modem: 1 }],
  [false, { ...noted('false'), additionalFees: [{ title: 'Cleaning' }], is_rent_modem: 0 }],
  [false, withoutLists],
])('a stay includes internet: %s, for %j', (expected, booking) => expect(hasInternet(booking)).toBe(expected))
