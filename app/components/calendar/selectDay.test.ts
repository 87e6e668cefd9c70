import { selectDay } from './selectDay'

const days = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => day(first + i))
const day = (date: number) => `202703${String(date).padStart(2, '0')}`

const [start, until] = [day(10), day(15)]

test.each([
  { held: {}, tap: 10, gives: { start } },
  { held: {}, tap: 10, listed: days(11, 15), gives: {} },
  { held: { start }, tap: 10, gives: {} },
  { held: { start }, tap: 8, gives: { start: day(8) } },
  { held: { start }, tap: 15, gives: { start, until } },
  { held: { start }, tap: 15, listed: days(11, 15), gives: { start, until } },
  { held: { start }, tap: 15, listed: [day(11), day(12), day(14), day(15)], gives: { start: day(15) } },
  { held: { start }, tap: 15, listed: days(11, 14), gives: { start: day(15) } },
  { held: { start, until }, tap: 12, gives: { start: day(12) } },
  { held: { start, until }, tap: 15, listed: days(10, 14), gives: {} },
])('a tap on $tap changes the selection $held to $gives', ({ held, tap, listed, gives }) => {
  expect(selectDay(held, day(tap), listed)).toEqual(gives)
})
