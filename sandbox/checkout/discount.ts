import { daysBetween } from '@/core/time/day'

import type { User } from '../account/records'
import { findOne } from '../core/collection'
import { Refused } from '../core/route'
import { coupons, couponUnits, refusalForStay, type Coupon } from '../property/coupons'
import { discountOf } from '../property/rules'
import { homeOf } from '../stays/home'
import { orders } from '../stays/records'
import type { Order, Payment } from '../stays/types'
import { subTotalOf } from './amount'
import { isPayable } from './pay/payment'
import { cardPromos } from './pay/records'

/** The value of a point, in rupiah. */
const POINT = 250

interface DiscountChoice {
  couponId?: string
  point?: number
  ccPromoId?: string
}

type Discounts = Pick<Payment, 'coupons' | 'points' | 'ccPromo'>

/** Returns the chosen discounts with their amounts. Throws if one of them cannot be used. */
export function discountsFor(order: Order, user: User, { couponId, point, ccPromoId }: DiscountChoice): Discounts {
  const isAllowed = homeOf(order).property.discountable
  if (!isAllowed && (couponId !== undefined || point !== undefined)) {
    throw new Refused("Coupons and points can't be used for this property")
  }
  return {
    coupons: couponId === undefined ? [] : [couponFor(order, user, findOne(coupons, { _id: couponId }))],
    points: point === undefined ? [] : [pointsFor(order, user, point)],
    ccPromo: ccPromoId === undefined ? undefined : { amount: findOne(cardPromos, { _id: ccPromoId }).amount },
  }
}

export const totalOf = ({ coupons, points, ccPromo }: Discounts) =>
  [...coupons, ...points, ccPromo ?? { amount: 0 }].reduce((sum, { amount }) => sum + amount, 0)

function couponFor(order: Order, user: User, coupon: Coupon) {
  const reason = refusalForOrder(order, coupon, user)
  if (reason) throw new Refused(reason)
  return { code: coupon.code, amount: couponDiscount(order, coupon) }
}

const nightsOfOnePayment = ({ checkin, checkout, plan = [] }: Order) =>
  Math.ceil(daysBetween(checkin, checkout) / Math.max(1, plan.length))

/** Returns the discount of a coupon for the first payment of an order. */
export function couponDiscount(order: Order, coupon: Coupon): number {
  const units = couponUnits(order.checkin, nightsOfOnePayment(order), order.stayDurationType)
  const nightPrice = order.stayDurationType === 'daily' ? order.price : homeOf(order).room.extraDay
  return discountOf(coupon, subTotalOf(order), units, nightPrice)
}

/** Returns why a user cannot use a coupon for an order, or "" if they can. */
export function refusalForOrder(order: Order, coupon: Coupon, user?: User): string {
  const { code, firstBuyerOnly, usageType } = coupon
  const own = orders.filter(order => order.user !== undefined && order.user === user?.genId)
  if (firstBuyerOnly && own.some(({ bookedAt }) => bookedAt !== undefined)) {
    return 'This coupon is for your first booking only'
  }
  const isUsedFor = ({ payment }: Order) => payment?.coupons.some(coupon => coupon.code === code)
  if (usageType === 'single' && othersWithPayment(order, user).some(isUsedFor))
    return 'You have used this coupon already'
  return refusalForStay(coupon, nightsOfOnePayment(order), order.stayDurationType)
}

function pointsFor(order: Order, user: User, point: number) {
  const promised = othersWithPayment(order, user)
    .filter(({ payment }) => payment?.status !== 'confirmed')
    .flatMap(({ payment }) => payment?.points ?? [])
  if (point > sumOfPoints(user.points) - sumOfPoints(promised)) throw new Refused("You don't have enough points")
  return { point, amount: POINT * point }
}

const sumOfPoints = (entries: { point: number }[]) => entries.reduce((sum, { point }) => sum + point, 0)

/**
 * Returns the user's other orders that are paid or can still be paid. The coupons and points of these orders count as
 * used.
 */
const othersWithPayment = (order: Order, user?: User) =>
  orders.filter(other => {
    const isOwn = other !== order && other.user !== undefined && other.user === user?.genId
    return isOwn && (isPayable(other) || (other.payment?.paidAt !== undefined && other.host !== 'refused'))
  })
