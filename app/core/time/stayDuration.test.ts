import { i18n } from '../texts/i18n'
import { calculateStayDuration, stayLength } from './stayDuration'

test.each([
  ['20240115', '20240415', 3, 0],
  ['20240115', '20240420', 3, 5],
  ['20240115', '20240410', 3, 0],
  ['20240115', '20240405', 2, 21],
  ['20240110', '20240203', 0, 24],
  ['20240110', '20240204', 1, 0],
  ['20240101', '20240125', 0, 24],
  ['20240101', '20240126', 1, 0],
  ['20240131', '20240229', 1, 0],
  ['20240131', '20240301', 1, 1],
  ['20240331', '20240429', 1, 0],
  ['20241220', '20250110', 0, 21],
  ['20241220', '20250116', 1, 0],
  ['20240115', '20250115', 12, 0],
  ['20240229', '20250328', 13, 0],
  ['2024-06-01', '2024-06-26', 1, 0],
  ['20240505', '20240505', 0, 0],
  ['20240505', '20240401', 0, 0],
])('%s to %s is %i months and %i days', (checkin, checkout, numberOfMonths, numberOfDays) => {
  expect(calculateStayDuration(checkin, checkout)).toEqual({ numberOfMonths, numberOfDays })
})

test.each([
  [1, 3, '1 month 3 nights'],
  [2, 0, '2 months'],
  [0, 1, '1 night'],
  [0, 0, ''],
])('%i months and %i days read "%s"', (numberOfMonths, numberOfDays, text) => {
  expect(stayLength({ numberOfMonths, numberOfDays }, i18n.t)).toBe(text)
})
