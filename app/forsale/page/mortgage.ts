import type { KPRBank } from '../types'

/** The largest down payment, as a share of the price. */
const MAX_DOWN_PAYMENT = 0.8

/** Returns the lowest and the highest down payment that a bank accepts, in whole rupiah. */
export const downPaymentBounds = (price: number, { minDPPercentage = 0 }: KPRBank) => ({
  least: Math.round((minDPPercentage / 100) * price),
  most: Math.round(MAX_DOWN_PAYMENT * price),
})

/** Returns the monthly payment of a loan that is paid back in equal instalments. `interest` is in percent per year. */
export function monthlyInstallment(loan: number, interest: number, years: number): number {
  const payments = years * 12
  const rate = interest / 1200
  if (rate === 0) return loan / payments
  const growth = (1 + rate) ** payments
  return (loan * rate * growth) / (growth - 1)
}
