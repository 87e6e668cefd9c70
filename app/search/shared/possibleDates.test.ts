import { movedTo } from './possibleDates'

test.each([
  ['a month stays a month', '20270101', '20270201', '20270203', '20270303'],
  ['also from the last days of one', '20270330', '20270430', '20270331', '20270430'],
  ['40 nights stay 40', '20270110', '20270219', '20270115', '20270224'],
])('%s when it begins later', (_, checkInDate, checkOutDate, day, end) => {
  expect(movedTo(day, { checkInDate, checkOutDate })).toEqual({ checkInDate: day, checkOutDate: end })
})
