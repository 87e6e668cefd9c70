import type { PropertyRecord } from '@/homes/types'

/** Returns the price of a night or month before and after the discount, and the discount in percent. */
export function reducedPrice(home: PropertyRecord, stay: 'daily' | 'monthly') {
  const { discountType, percentage = 0, maxDiscount = Infinity, amount = 0 } = home
  const price = (stay === 'daily' ? home.displayPrice : home.displayMonthlyPrice) ?? 0
  const isAmount = discountType === 'nominal'
  if (price <= 0) return { price: 0, reduced: 0, percent: isAmount ? undefined : atMost(100, percentage) }
  const off = isAmount ? amount : Math.min((percentage / 100) * price, maxDiscount)
  return {
    price,
    reduced: price - atMost(price, off),
    percent: atMost(100, isAmount ? Math.round((amount / price) * 100) : percentage),
  }
}

const atMost = (limit: number, value: number) => Math.max(0, Math.min(limit, value))
