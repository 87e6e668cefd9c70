import { useAppSelector } from '@/core/state/redux'
import type { AccommodationRoomDetail } from '@/property/types'

import { AddOn, type AddOnProps } from '../addOns/AddOn'
import { CouponBox } from '../coupons/CouponBox'

export interface PriceExtrasProps extends AddOnProps {
  accommodationRoomDetail: AccommodationRoomDetail
  /** Hides the add-ons while the prices are loading. */
  isLoadingAddOnResult: boolean
}

/** The add-ons and the coupon, which the guest can change below the price. */
export function PriceExtras({ isLoadingAddOnResult, parentAddOn, isExtendBooking }: PriceExtrasProps) {
  const takesCoupons = useAppSelector(state => state.accommodationReducer.accommodationData?.discountable === true)
  return (
    <>
      {!isLoadingAddOnResult && <AddOn parentAddOn={parentAddOn} isExtendBooking={isExtendBooking} />}
      {takesCoupons && <CouponBox />}
    </>
  )
}
