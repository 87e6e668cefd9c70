import { getRumoraPoint } from '@/account/selectors'
import { formatPrice } from '@/core/money'
import { currentCurrency } from '@/core/state/currency'
import { createAppSelector } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import type { Currency } from '@/core/types'

import { getOffer } from '../selectors'

/** The value of a point in rupiah. */
const POINT_VALUE = 250
const POINT_STEP = 200

/** The numbers of points that the guest can use for the stored bid, each with its value. */
export const getPointSelection = createAppSelector(
  [getRumoraPoint, state => getOffer(state).offer?.totalWithoutDeposit, currentCurrency, i18n.currentLocale],
  (balance, amount = 0, currency) => pointOptions(balance, amount, currency),
)

/**
 * The numbers of points that a guest can use: multiples of 200, and the exact number for the full amount if the balance
 * is large enough. The minimum is 200 points. `amount` is in rupiah, without the deposit.
 */
export function pointOptions(balance: number, amount: number, currency: Currency) {
  const pointsForAmount = Math.ceil(amount / POINT_VALUE)
  const limit = Math.min(pointsForAmount, balance)
  const steps = Array.from({ length: Math.floor(limit / POINT_STEP) }, (_, index) => (index + 1) * POINT_STEP)
  const canCoverAmount = pointsForAmount <= balance && limit > POINT_STEP && limit % POINT_STEP !== 0
  return [
    ...steps.map(point => ({ point: String(point), ...pointsWorth(point, currency) })),
    ...(canCoverAmount ? [{ point: limit, ...pointsWorth(limit, currency) }] : []),
  ]
}

const pointsWorth = (point: number, currency: Currency) => ({
  text: i18n.t('account.pointOption', { point, worth: formatPrice(point * POINT_VALUE, currency) }),
  value: point * POINT_VALUE,
})
