import { acWindow, visitWindow } from './visitWindow'

const today = '20270303'

test.each([
  ['a running stay', '20270302', '20270313', { minDate: '20270304', maxDate: '20270312' }],
  ['a later stay', '20270308', '20270313', { minDate: '20270309', maxDate: '20270312' }],
  ['its last day', '20270301', '20270304', undefined],
  ['a single night', '20270303', '20270304', undefined],
])('The days for a visit: %s', (_, checkin, checkout, days) =>
  expect(visitWindow({ checkin, checkout }, today)).toEqual(days),
)

test.each([
  ['20270303', 21 * 60, '20270304'],
  ['20270303', 21 * 60 + 1, '20270305'],
  ['20270307', 21 * 60 + 1, '20270308'],
])(
  'In a stay from %s, a cleaning of air conditioners ordered at minute %i is possible from %s on',
  (checkin, minute, first) => expect(acWindow({ checkin, checkout: '20270401' }, today, minute)?.minDate).toBe(first),
)
