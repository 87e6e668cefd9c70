import { useAppSelector } from '@/core/state/redux'
import type { AccommodationRoomDetail } from '@/property/types'

import { AddOn, type AddOnProps } from '../addOns/AddOn'
import { CouponBox } from '../coupons/CouponBox'

export interface PriceExtrasProps extends AddOnProps {
  accommodationRoomDetail: AccommodationRoomDetail
  /** The add-ons are being priced again. */
  isLoadingAddOnResult: boolean
}

/** The add-ons and the coupon. */
export function PriceExtras({ isLoadingAddOnResult, parentAddOn, isExtendBooking }: PriceExtrasProps) {
  const takesCoupons = useAppSelector(state => state.accommodationReducer.accommodationData?.discountable === true)
  return (
    <>
      {!isLoadingAddOnResult && <AddOn parentAddOn={parentAddOn} isExtendBooking={isExtendBooking} />}
      {takesCoupons && <CouponBox />}
    </>
  )
}
