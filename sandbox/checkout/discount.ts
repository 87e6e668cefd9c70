import { daysBetween } from '@/core/time/day'

import type { User } from '../account/records'
import { findOne } from '../core/collection'
import { localised } from '../core/language'
import { Refused } from '../core/route'
import { coupons, couponUnits, refusalForStay, type Coupon } from '../property/coupons'
import { discountOf } from '../property/rules'
import { homeOf } from '../stays/home'
import { hasBooked, orders } from '../stays/records'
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
    throw new Refused(
      localised(
        "Coupons and points can't be used for this property",
        'Kupon dan poin tidak dapat digunakan untuk properti ini',
      ),
    )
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
export const refusalForOrder = (order: Order, coupon: Coupon, user?: User): string =>
  refusalForUser(coupon, user, order) || refusalForStay(coupon, nightsOfOnePayment(order), order.stayDurationType)

/** Returns why a user cannot use a coupon, whatever the stay, or "" if they can. `order` is missing before the bid. */
export function refusalForUser({ code, firstBuyerOnly, usageType }: Coupon, user?: User, order?: Order): string {
  if (firstBuyerOnly && user && hasBooked(user.genId))
    return localised('This coupon is for your first booking only', 'Kupon ini hanya untuk pemesanan pertama Anda')
  const isUsedFor = ({ payment }: Order) => payment?.coupons.some(coupon => coupon.code === code)
  const isUsed = usageType === 'single' && othersWithPayment(user, order).some(isUsedFor)
  return isUsed ? localised('You have used this coupon already', 'Anda sudah pernah menggunakan kupon ini') : ''
}

function pointsFor(order: Order, user: User, point: number) {
  const promised = othersWithPayment(user, order)
    .filter(({ payment }) => payment?.status !== 'confirmed')
    .flatMap(({ payment }) => payment?.points ?? [])
  if (point > sumOfPoints(user.points) - sumOfPoints(promised))
    throw new Refused(localised("You don't have enough points", 'Poin Anda tidak cukup'))
  return { point, amount: POINT * point }
}

const sumOfPoints = (entries: { point: number }[]) => entries.reduce((sum, { point }) => sum + point, 0)

/**
 * Returns the user's other orders that are paid or can still be paid. The coupons and points of these orders count as
 * used.
 */
const othersWithPayment = (user?: User, order?: Order) =>
  orders.filter(other => {
    const isOwn = other !== order && other.user !== undefined && other.user === user?.genId
    return isOwn && (isPayable(other) || (other.payment?.paidAt !== undefined && other.host !== 'refused'))
  })
