import { checkInSlots } from './checkInSlots'

const hours = (buildingCheckinStartTime: string, buildingCheckinEndTime: string) => ({
  buildingCheckinStartTime,
  buildingCheckinEndTime,
})

test.each([
  ['no hours of the building', null, 18, '15:00', '23:30'],
  ['an early opening', hours('14:00', '20:00'), 11, '15:00', '20:00'],
  ['a late opening', hours('16:15', '20:00'), 8, '16:15', '19:45'],
  ['an end before the first arrival', hours('', '14:00'), 18, '15:00', '23:30'],
  ['an end before the opening', hours('20:00', '18:00'), 18, '15:00', '23:30'],
])('check-in hours: %s', (_, range, count, first, last) => {
  const slots = checkInSlots(range)
  expect([slots.length, slots[0]?.value, slots.at(-1)?.value]).toEqual([count, first, last])
  expect(slots.some(({ disabled }) => disabled)).toBe(false)
})

test.each([
  ['19:10', 19 * 60 + 10, '21:30'],
  ['20:30, late guests need no notice', 20 * 60 + 30, '22:00'],
  ['22:40', 22 * 60 + 40, '23:00'],
])('the first possible check-in time for today at %s', (_, now, first) => {
  expect(checkInSlots(null, now).find(({ disabled }) => !disabled)?.value).toBe(first)
})
