import type { Coupon } from '../types'

/** Returns the discount of a coupon in rupiah. It is never higher than the price. */
export function calculateCoupon(coupon: Coupon, price: number, nightPrice: number): number {
  return Math.min(price, fullAmount(coupon, price, nightPrice))
}

function fullAmount(
  { freeNights, discountType, percentage = 0, ...coupon }: Coupon,
  price: number,
  nightPrice: number,
) {
  if (freeNights) return nightPrice * freeNights
  if (discountType !== 'percentage') return coupon.amount ?? 0
  return Math.min((percentage * price) / 100, coupon.maxDiscount ?? Infinity)
}

/** Whether a coupon applies to a room. Flash sale coupons are not valid on holidays. */
export const appliesTo = (
  coupon: (Coupon & { isUsed: boolean }) | null,
  room: { holidayCharge?: boolean },
): coupon is Coupon & { isUsed: true } =>
  coupon !== null && coupon.isUsed && !(room.holidayCharge && coupon.isFlashSaleCoupon)
