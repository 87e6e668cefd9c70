import type { BuySellProperty } from '../types'

/** A home without a price is no longer to be had either. */
export const isSold = ({ status, displayPrice = 0 }: Pick<BuySellProperty, 'status' | 'displayPrice'>) =>
  status === 'sold' || displayPrice <= 0
