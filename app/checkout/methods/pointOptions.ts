import { formatPrice } from '@/core/money'
import { i18n } from '@/core/texts/i18n'
import type { Currency } from '@/core/types'

/** In rupiah. */
const POINT_VALUE = 250
const POINT_STEP = 200

/**
 * The points that a guest can pay with: full steps, and exactly as many as the amount takes when the balance holds them.
 * The amount is in rupiah, without the deposit.
 */
export function pointOptions(balance: number, amount: number, currency: Currency) {
  const cap = Math.ceil(amount / POINT_VALUE)
  const limit = Math.min(cap, balance)
  const steps = Array.from({ length: Math.floor(limit / POINT_STEP) }, (_, index) => (index + 1) * POINT_STEP)
  const isClosing = cap <= balance && limit > POINT_STEP && limit % POINT_STEP !== 0
  return [
    ...steps.map(point => ({ point: String(point), ...pointsWorth(point, currency) })),
    ...(isClosing ? [{ point: limit, ...pointsWorth(limit, currency) }] : []),
  ]
}

const pointsWorth = (point: number, currency: Currency) => ({
  text: i18n.t('account.pointOption', { point, worth: formatPrice(point * POINT_VALUE, currency) }),
  value: point * POINT_VALUE,
})
