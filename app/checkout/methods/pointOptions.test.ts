import { pointOptions } from './pointOptions'

const rupiah = { id: 'idr', name: 'Rupiah', symbol: 'IDR', rate: 1 }

test.each([
  [199, 1_000_000, []],
  [1000, 100_000, ['200', '400']],
  [1000, 75_000, ['200', 300]],
  [1000, 100_001, ['200', '400', 401]],
  [450, 1_000_000, ['200', '400']],
  [500, 40_000, []],
  [600, 150_000, ['200', '400', '600']],
])('a balance of %i points for an amount of %i offers %j', (balance, amount, points) => {
  expect(pointOptions(balance, amount, rupiah).map(({ point }) => point)).toEqual(points)
})

test('an option shows the value of its points', () => {
  expect(pointOptions(200, 50_000, rupiah)).toEqual([{ point: '200', text: '200 Points (IDR 50,000)', value: 50_000 }])
})
