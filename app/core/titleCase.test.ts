import { withoutCapitals } from './titleCase'

test.each([
  ['GUEST INFO', 'Guest Info'],
  ['GoPay', 'GoPay'],
  ['OVO', 'OVO'],
  ['F.A.Q', 'F.A.Q'],
])('screen readers read %s as %s', (title, name) => {
  expect(withoutCapitals(title)).toBe(name)
})
