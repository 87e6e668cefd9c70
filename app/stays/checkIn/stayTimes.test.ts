import { checkInTimes, checkOutTimes } from './stayTimes'

afterEach(() => void jest.useRealTimers())

test.each([
  ['a moment more than two hours before the first one', '12:59:59.999', '20270303', '15:00', 18],
  ['two hours before the first one', '13:00:00.000', '20270303', '15:30', 17],
  ['in the afternoon', '14:10', '20270303', '16:30', 15],
  ['in the evening, when late guests need no notice', '20:45', '20270303', '22:00', 4],
  ['late in the evening', '22:15', '20270303', '22:30', 3],
  ['a minute before the last one', '23:29', '20270303', '23:30', 1],
  ['before midnight', '23:45', '20270303', undefined, 0],
  ['for a later day', '23:45', '20270304', '15:00', 18],
  ['for a day that is over', '10:00', '20270302', undefined, 0],
  ['without a day', '10:00', undefined, undefined, 0],
])('the arrival times that are still possible, %s', (_, time, day, first, count) => {
  jest.useFakeTimers({ now: new Date(`2027-03-03T${time}+07:00`) })
  const slots = checkInTimes(day)
  expect(slots).toHaveLength(18)
  const free = slots.filter(({ disabled }) => !disabled)
  expect([free[0]?.value, free.length]).toEqual([first, count])
})

test.each([
  ['daily', '12:00', 11],
  ['monthly', '11:00', 9],
  ['yearly', '11:00', 9],
  [undefined, '11:00', 9],
  ['', '11:00', 9],
] as const)('the departure times of a %s stay', (type, last, count) => {
  const slots = checkOutTimes(type)
  expect([slots[0]?.value, slots.at(-1)?.value, slots.length]).toEqual(['07:00', last, count])
})
