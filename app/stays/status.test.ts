import { calculateStatus } from './status'

test.each([
  ['pending', undefined, undefined, 'Pending'],
  ['needConf', undefined, undefined, 'Need Confirmation'],
  ['needPayment', undefined, undefined, 'Need Payment'],
  ['needPayment', undefined, 0, 'Need Payment'],
  ['needPayment', undefined, -1, 'Expired'],
  ['deleted', undefined, undefined, 'Expired'],
  ['rejected', 'host', undefined, 'Rejected'],
  ['processed', undefined, undefined, 'Rejected'],
  ['processed', { _id: 'host' }, -1, 'Approved'],
  ['paid out', undefined, -1, 'Approved'],
  [undefined, undefined, undefined, 'Approved'],
])('"%s" with the winner %j and %s ms left is "%s"', (status, winner, timeRemaining, text) => {
  expect(calculateStatus(status, winner, timeRemaining).text).toBe(text)
})
