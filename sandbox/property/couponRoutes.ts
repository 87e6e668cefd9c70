import { addDays, daysBetween, type Day } from '@/core/time/day'

import { users } from '../account/records'
import { couponDiscount, refusalForOrder, refusalForUser } from '../checkout/discount'
import { localised } from '../core/language'
import { bareSuccess, refusal, route, success } from '../core/route'
import { count, date, number, text } from '../core/schema'
import { orders } from '../stays/records'
import { couponCalled, coupons, couponUnits, dealFor, FOR_NEW_GUESTS, refusalForStay, type Coupon } from './coupons'
import { propertyWithId } from './records'
import { discountOf, stayPrice } from './rules'
import { stayType, type StayType } from './types'

const pricedRoom = {
  hotelId: text,
  stayDurationType: stayType,
  numberOfNights: count,
  formattedCheckinDate: date,
  price: number,
  'parentBookingId?': text,
}

/**
 * Returns the coupon that the page of a property applies automatically: the coupon of a current deal, of the property or
 * for new guests, whichever saves the most.
 */
route('GET', 'api', 'coupons/getOccupancyCoupon', { key: 'userOrApp', ...pricedRoom }, ({ query, user }) => {
  const property = propertyWithId(query.hotelId)
  const { numberOfNights: nights, stayDurationType: type, formattedCheckinDate: checkin } = query
  const units = couponUnits(checkin, nights, type)
  const [room] = property.rooms
  const price = room ? stayPrice(room, type, { checkin, checkout: addDays(checkin, nights) }) : 0
  const codes = [dealFor(property, type)?.code, property.coupon, user && FOR_NEW_GUESTS]
  const [best] = coupons
    .filter(coupon => codes.includes(coupon.code) && property.discountable)
    .filter(coupon => !refusalForStay(coupon, nights, type) && !refusalForUser(coupon, user))
    .sort((one, other) => discountOf(other, price, units) - discountOf(one, price, units))
  return bareSuccess(best ? couponReply(best, units) : {})
})

route('POST', 'api', 'coupons/share', { key: 'app', hotelId: text }, ({ body }) =>
  propertyWithId(body.hotelId).discountable
    ? success(couponReply(couponCalled('BAGI100'), 1))
    : refusal(localised("Coupons can't be used for this property", 'Kupon tidak dapat digunakan untuk properti ini')),
)

const purchase = {
  hotelId: text,
  checkInDate: date,
  checkOutDate: date,
  purchase: number,
  'stayDurationType?': stayType,
  'userId?': text,
  'name?': text,
  'parentBooking?': text,
  'bidId?': text,
}

const typedCode = { ...purchase, 'numberOfNights?': count, 'couponId?': text }

route('GET', 'api', 'coupons/getByCode/:code', { key: 'app', ...typedCode }, ({ query, params }) => {
  const coupon = coupons.find(({ code }) => code === params.code.trim().toUpperCase())
  if (!coupon) return { ...refusal(localised("Coupon doesn't exist", 'Kupon tidak ada')), data: [] }
  const { bidId, stayDurationType: type, checkInDate, checkOutDate } = query
  const { numberOfNights: nights = daysBetween(checkInDate, checkOutDate) } = query
  const order = orders.find(order => order.bidId === bidId)
  const reason = refusalOfCoupon(coupon, query)
  if (reason) return { ...refusal(reason), data: [] }
  const units = couponUnits(checkInDate, nights, type)
  // Only needed for monthly and yearly stays. Homes for such stays have a single room.
  const [room] = propertyWithId(query.hotelId).rooms
  const nightPrice = type === 'daily' ? query.purchase / nights : room?.extraDay
  const amount = order ? couponDiscount(order, coupon) : discountOf(coupon, query.purchase, units, nightPrice)
  return bareSuccess([couponReply(coupon, units)], { amount })
})

route('GET', 'api', 'coupons/readyToUseList', { key: 'app', ...purchase }, ({ query }) =>
  success(
    coupons.filter(coupon => coupon.listed && !refusalOfCoupon(coupon, query)).map(coupon => couponReply(coupon, 1)),
  ),
)

interface CouponPurchase {
  checkInDate: Day
  checkOutDate: Day
  numberOfNights?: number
  stayDurationType?: StayType
  userId?: string
  bidId?: string
}

/** Returns why a coupon cannot be used for an order, or for a stay that is not ordered yet. Returns "" if it can. */
function refusalOfCoupon(coupon: Coupon, { bidId, userId, stayDurationType, ...stay }: CouponPurchase): string {
  const order = orders.find(order => order.bidId === bidId)
  const user = users.find(({ _id }) => _id === userId)
  const { numberOfNights = daysBetween(stay.checkInDate, stay.checkOutDate) } = stay
  return order
    ? refusalForOrder(order, coupon, user)
    : refusalForUser(coupon, user) || refusalForStay(coupon, numberOfNights, stayDurationType)
}

export function couponReply({ perUnit, maxDiscount, gaps, ...coupon }: Coupon, units: number) {
  const times = perUnit ? units : 1
  return {
    ...coupon,
    amount: coupon.amount * times,
    maxDiscount: maxDiscount && maxDiscount * times,
    listed: undefined,
    refusal: undefined,
    ...gaps,
  }
}
