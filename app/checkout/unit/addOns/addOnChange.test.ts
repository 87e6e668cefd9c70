import { addOnTotal, isFixed } from './addOnChange'

const linen = { _id: 'linen', item: { name: 'Linen with Weekly Cleaning' }, price: 100_000, isRecurring: true }
const internet = {
  _id: 'internet',
  item: { name: 'Internet Package' },
  isRecurring: true,
  is_rent_modem: 0,
  subItem: [
    { _id: '20gb', name: '20 GB', price: 150_000 },
    { _id: '50gb', name: '50 GB', price: 250_000 },
  ],
}
const chosenLinen = { _id: 'linen', price: 0 }

test.each([
  [{ isMonthly: true, numberOfMonths: 3 }, 300_000],
  [{ isMonthly: true, numberOfMonths: 3, installmentData: { duration: 6 } }, 600_000],
  [{ isYearly: true, numberOfMonths: 12, installmentData: { duration: 24 } }, 200_000],
  [{ numberOfMonths: 0, numberOfDays: 5 }, 500_000],
])('a recurring add-on of 100,000 during %o costs %i', (stay, total) => {
  expect(addOnTotal([linen, internet], [chosenLinen], stay)).toBe(total)
  const withInternet = [chosenLinen, { parent_id: 'internet', _id: '50gb', price: 0 }]
  expect(addOnTotal([linen, internet], withInternet, stay)).toBe(total + 250_000)
})

test.each([
  [linen, ['linen with weekly cleaning'], true],
  [linen, ['internet package'], false],
  [internet, ['20 gb'], true],
  [internet, ['internet package'], false],
  [{ _id: 'ac', item: { name: 'AC Cleaning' } }, ['ac cleaning'], false],
])('whether the add-on %o must stay in an extension of a booking with %o: %s', (addOn, earlier, expected) => {
  expect(isFixed(addOn, earlier)).toBe(expected)
})
