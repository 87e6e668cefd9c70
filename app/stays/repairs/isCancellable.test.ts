import { isCancellable } from './isCancellable'

test.each([
  ['20261230', '02 Jan 10:00', 'Scheduled', true],
  ['20270102', '30 Dec 10:00', 'Scheduled', false],
  ['20270102', '30 Des 10:00', 'Scheduled', false],
  ['20270130', '02 Feb 09:00', 'Assigned', true],
  ['20270202', '02 Feb 09:00', 'Assigned', false],
  ['20270202', '-', 'New', true],
  ['20270202', 'soon', 'New', true],
  ['20270202', '-', 'Completed', false],
])('On %s a repair for "%s" that is %s can be cancelled: %s', (today, action_date, wo_status, expected) =>
  expect(isCancellable({ id: 1, action_date, wo_status }, today)).toBe(expected),
)
