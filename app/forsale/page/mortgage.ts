import type { KPRBank } from '../types'

/** The largest down payment, as a share of the price. */
const MAX_DOWN_PAYMENT = 0.8

/** The down payments that a bank takes, in whole rupiah as they are shown. */
export const downPaymentBounds = (price: number, { minDPPercentage = 0 }: KPRBank) => ({
  least: Math.round((minDPPercentage / 100) * price),
  most: Math.round(MAX_DOWN_PAYMENT * price),
})

/** What a loan costs every month when each payment is the same. The interest is percent a year. */
export function monthlyInstallment(loan: number, interest: number, years: number): number {
  const payments = years * 12
  const rate = interest / 1200
  if (rate === 0) return loan / payments
  const growth = (1 + rate) ** payments
  return (loan * rate * growth) / (growth - 1)
}
