import type { PropertyRecord } from '@/homes/types'
import { makeHome } from '@/testing'

import { reducedPrice } from './reducedPrice'

const percent = (percentage: number, maxDiscount?: number) => ({ percentage, maxDiscount })
const nominal = (amount: number) => ({ discountType: 'nominal', amount })

test.each<[string, Partial<PropertyRecord>, number, { percent?: number; reduced: number }]>([
  ['a percentage below its cap', percent(20, 100_000), 350_000, { percent: 20, reduced: 280_000 }],
  ['a percentage above its cap', percent(30, 100_000), 1_000_000, { percent: 30, reduced: 900_000 }],
  ['a percentage without a cap', percent(20), 2_000_000, { percent: 20, reduced: 1_600_000 }],
  ['a percentage above 100', percent(120), 500_000, { percent: 100, reduced: 0 }],
  ['a fixed amount', nominal(1_000_000), 3_500_000, { percent: 29, reduced: 2_500_000 }],
  ['a fixed amount above the price', nominal(500_000), 400_000, { percent: 100, reduced: 0 }],
  ['a fixed amount but no price', nominal(500_000), 0, { percent: undefined, reduced: 0 }],
  ['a percentage but no price', percent(20, 100_000), 0, { percent: 20, reduced: 0 }],
])('a deal with %s', (_, deal, price, expected) => {
  const home = makeHome('Kenanga', { displayPrice: price, displayMonthlyPrice: 2 * price, ...deal })
  expect(reducedPrice(home, 'daily')).toEqual({ price, ...expected })
})
