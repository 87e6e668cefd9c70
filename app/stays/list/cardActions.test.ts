import { NavigationService } from '@/core/navigation'

import type { BookingItem } from '../selectors'
import { openItem } from './cardActions'

const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(true)

beforeAll(() => void jest.useFakeTimers({ now: new Date('2027-03-03T00:00+07:00') }))

const booked = { _id: 'b1', bookingId: 'b1', bidId: '', type: 'booking', booking: {} }
const ordered = { _id: 'o1', bookingId: '', bidId: 'o1', type: 'bid' }

test.each([
  ['a stay', booked, '20270304', 'bookingDetail', { id: 'b1', type: 'booking' }],
  ['a stay on its last day', booked, '20270303', 'bookingHistoryDetail', { id: 'b1' }],
  [
    'a stay whose entry has the id of its bid',
    { ...booked, _id: 'o1' },
    '20270303',
    'bookingHistoryDetail',
    { id: 'b1' },
  ],
  ['an order that was never booked', ordered, '20270303', 'bookingDetail', { id: 'o1', type: 'bid' }],
])('%s opens the right page', (_, item, formattedCheckoutDate, ...target) => {
  openItem({ ...item, formattedCheckoutDate } as BookingItem)
  expect(navigate).toHaveBeenLastCalledWith(...target)
})
