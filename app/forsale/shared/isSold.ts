import type { BuySellProperty } from '../types'

/** A home without a price counts as sold. */
export const isSold = ({ status, displayPrice = 0 }: Pick<BuySellProperty, 'status' | 'displayPrice'>) =>
  status === 'sold' || displayPrice <= 0
