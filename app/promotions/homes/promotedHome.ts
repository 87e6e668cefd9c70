import { getWishlistById } from '@/account/selectors'
import type { StayDurationType } from '@/core/constants'
import { currentCurrency } from '@/core/state/currency'
import type { AppThunk } from '@/core/state/redux'
import { toHomeCard } from '@/homes/homeCard'
import type { PropertyRecord } from '@/homes/types'
import { openProperty } from '@/search/shared/openProperty'

import type { PromotedProperty, SpecialAccommodationsFilter } from '../types'

/**
 * Returns the price of a home in rupiah, and as `before` its higher price before the promotion. For a yearly stay, only
 * the price of a month is returned. An unknown price becomes 0.
 */
export function promotedPrice(home: PromotedProperty, period: StayDurationType) {
  const [price = 0, before = price] = [home.directBookPrice ?? 0, home.finalPrice ?? 0]
    .filter(amount => amount > 0)
    .sort((one, other) => one - other)
  if (period === 'yearly') return { price: price / 12 }
  return before > price ? { price, before } : { price }
}

/** Opens the page of a home with the dates of the filter. */
export const openPromotedHome =
  (home: PromotedProperty, { checkIn, checkOut, period }: SpecialAccommodationsFilter): AppThunk =>
  (dispatch, getState) => {
    const state = getState()
    const isWishlist = getWishlistById(state).includes(home._id)
    const card = toHomeCard(home, period, currentCurrency(state), isWishlist)
    const stay = { location: null, checkInDate: checkIn, checkOutDate: checkOut, stayDurationType: period }
    dispatch(openProperty({ ...card, isExpedia: Boolean(home.expediaPropertyId) }, stay, { handpicked: false }))
  }

/**
 * Returns the record for saving a home. Saved homes show the price of a night, which is in `directBookPrice` for daily
 * promotions.
 */
export const savedRecordOf = (home: PromotedProperty, period: StayDurationType): PropertyRecord => ({
  ...home,
  displayPrice: period === 'daily' ? home.directBookPrice : home.displayPrice,
  displayCapacity: home.roomCapacity,
})
