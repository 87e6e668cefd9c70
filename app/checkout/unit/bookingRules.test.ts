import { i18n } from '@/core/texts/i18n'
import type { PricedRoom } from '@/property/types'

import { findObstacle } from './bookingRules'

const nights = { checkInDate: '20270203', checkOutDate: '20270206', nights: 3, stayDurationType: 'daily' as const }
const threeMonths = {
  checkInDate: '20270201',
  checkOutDate: '20270501',
  nights: 89,
  stayDurationType: 'monthly' as const,
}
const quarterly = { minimumStay: 90, monthlyMinimumStay: 3 }

test.each<[string, Partial<PricedRoom>, typeof nights | typeof threeMonths, string | undefined, string?]>([
  [
    'a check-in on a closed Wednesday',
    { notAvailableForCheckInDay: [0, 3] },
    nights,
    "Can't check in to this unit on Sunday, Wednesday",
  ],
  ['a check-in on an open day', { notAvailableForCheckInDay: [0, 6] }, nights, undefined],
  ['too few nights', { minimumStay: 7 }, nights, 'Minimum stay for this unit is 7 nights'],
  ['too few months', quarterly, nights, 'Minimum stay for this unit is 3 months'],
  ['just enough months', quarterly, threeMonths, undefined],
  ['a unit without its minimum stay', { minimumStay: 7, bypassMinimumStay: true }, nights, undefined],
  ['an extension', { minimumStay: 7 }, nights, undefined, 'b1'],
])('Why a stay cannot be booked: %s', (_, room, stay, reason, parentBookingId = null as never) => {
  const obstacle = findObstacle(room as PricedRoom, { ...stay, parentBookingId }, i18n.t, 'en')
  expect(obstacle?.reason).toBe(reason)
})
