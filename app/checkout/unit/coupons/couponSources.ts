import type { Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import { requestUnitAvailableCoupons, requestUnitCoupon } from '@/property/actions'
import type { Coupon } from '@/property/types'

import { requestAvailableCoupon, requestCoupon } from '../../methods/discountActions'

interface CouponSource {
  findAll: () => AppThunk<Promise<Result<Coupon[]>>>
  apply: (code: string, couponId?: string) => AppThunk<Promise<Result<null>>>
}

/**
 * The coupon actions by screen: `unitDetail` applies coupons to a unit's price, `payment` to the bid that is being
 * paid.
 */
export const couponSources = {
  unitDetail: { findAll: requestUnitAvailableCoupons, apply: requestUnitCoupon },
  payment: { findAll: requestAvailableCoupon, apply: requestCoupon },
} satisfies Record<string, CouponSource>
