import type { StayDurationType } from '@/core/constants'
import type { PlainTextKey } from '@/core/texts/i18n'
import type { AppliedFilter } from '@/search/types'

interface PriceOption {
  label: PlainTextKey
  price: AppliedFilter['selectedPrice']
}

/** The suggested price ranges in rupiah. 0 means that there is no limit. */
export const filterPriceOptions: Record<StayDurationType, PriceOption[]> = {
  daily: [
    { label: 'priceFilter.daily1', price: [0, 400_000] },
    { label: 'priceFilter.daily2', price: [400_000, 650_000] },
    { label: 'priceFilter.daily3', price: [650_000, 0] },
  ],
  monthly: [
    { label: 'priceFilter.monthly1', price: [0, 3_500_000] },
    { label: 'priceFilter.monthly2', price: [3_500_000, 7_000_000] },
    { label: 'priceFilter.monthly3', price: [7_000_000, 0] },
  ],
  yearly: [
    { label: 'priceFilter.yearly1', price: [0, 30_000_000] },
    { label: 'priceFilter.yearly2', price: [30_000_000, 45_999_999] },
    { label: 'priceFilter.yearly3', price: [46_000_000, 60_999_999] },
    { label: 'priceFilter.yearly4', price: [61_000_000, 100_000_000] },
    { label: 'priceFilter.yearly5', price: [100_000_000, 0] },
  ],
}
