import { formatPrice } from '@/core/money'
import type { Currency } from '@/core/types'

import type { ListingPrice, PropertyRecord, StayDurationType } from '../types'

/** "1.25 km" or "850 m" */
export function distanceText(kilometres = 0): string | null {
  if (kilometres === 0) return null
  return kilometres < 1 ? `${Math.floor(kilometres * 1000)} m` : `${kilometres.toFixed(2)} km`
}

type Prices = Pick<PropertyRecord, 'displayPrice' | 'displayMonthlyPrice' | 'displayYearlyPrice' | 'directBookPrice'>

/** What a night, month or year costs from; nothing where the property is not let for that long. */
export function fromPriceOf(property: Prices, stay: StayDurationType, currency: Currency): ListingPrice {
  const { displayPrice, displayMonthlyPrice = 0, displayYearlyPrice = 0, directBookPrice } = property
  const amount = { daily: displayPrice, monthly: displayMonthlyPrice, yearly: displayYearlyPrice }[stay]
  const format = (rupiah: number) => (rupiah > 0 ? formatPrice(rupiah, currency) : '')
  return {
    convertedFinalPrice: format(amount),
    convertedDirectBookPrice: format((stay === 'daily' && directBookPrice) || amount),
    directBookPrice,
    installmentPrice: stay === 'yearly' ? format(Math.floor(amount / 12)) : '',
  }
}
