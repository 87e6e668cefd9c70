import { useAppSelector } from '@/core/state/redux'
import type { AccommodationRoomDetail } from '@/property/types'

import { AddOn, type AddOnProps } from '../addOns/AddOn'
import { CouponBox } from '../coupons/CouponBox'

export interface PriceExtrasProps extends AddOnProps {
  accommodationRoomDetail: AccommodationRoomDetail
  /** The price is looked up anew. */
  isLoadingAddOnResult: boolean
}

/** What the guest adds to a price, or takes off it. */
export function PriceExtras({ isLoadingAddOnResult, parentAddOn, isExtendBooking }: PriceExtrasProps) {
  const takesCoupons = useAppSelector(state => state.accommodationReducer.accommodationData?.discountable === true)
  return (
    <>
      {!isLoadingAddOnResult && <AddOn parentAddOn={parentAddOn} isExtendBooking={isExtendBooking} />}
      {takesCoupons && <CouponBox />}
    </>
  )
}
