import { clock } from './clock'

test.each([Number.NaN, 1_827_000_000, 8.64e15 + 1])('the clock ignores the implausible server time %d', time => {
  clock.setTo(Date.parse('2027-06-10T12:00+07:00'))
  clock.setTo(time)
  expect(clock.today()).toBe('20270610')
})
