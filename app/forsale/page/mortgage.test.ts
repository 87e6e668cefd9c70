import { downPaymentBounds, monthlyInstallment } from './mortgage'

const bank = (minDPPercentage: number) => ({ bankName: 'BTN', minDPPercentage, interestRates: [] })

test.each([
  [800_000_000, 6, 10, 8_881_640],
  [800_000_000, 0, 10, 6_666_667],
  [1_000_000_000, 6, 10, 11_102_050],
])('a loan of %i at %i percent for %i years costs %i a month', (loan, interest, years, installment) =>
  expect(Math.round(monthlyInstallment(loan, interest, years))).toBe(installment),
)

test('the limits of the down payment are rounded to whole rupiah', () => {
  expect(downPaymentBounds(1_000_000_000, bank(20))).toEqual({ least: 200_000_000, most: 800_000_000 })
  expect(downPaymentBounds(1_234_567_891, bank(10)).least).toBe(123_456_789)
})
