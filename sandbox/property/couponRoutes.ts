import { daysBetween } from '@/core/day'

import { count, date, number, text } from '../core/form'
import type { Members } from '../core/members'
import { refusal, route, success } from '../core/route'
import { couponCalled, coupons, dealFor, type Coupon } from './coupons'
import { propertyWithId } from './records'
import { discountOf } from './rules'
import { stayType, type StayType } from './types'

const pricedRoom = {
  hotelId: text,
  stayDurationType: stayType,
  numberOfNights: count,
  formattedCheckinDate: date,
  price: number,
  'parentBookingId?': text,
}

/** A running deal, else the property's own coupon, when it covers the stay. */
route('GET', 'api', 'coupons/getOccupancyCoupon', { key: 'userOrApp', ...pricedRoom }, ({ query }) => {
  const property = propertyWithId(query.hotelId)
  const own = property.coupon === undefined ? undefined : couponCalled(property.coupon)
  const coupon = dealFor(property, query.stayDurationType) ?? own
  const isOffered = coupon && property.discountable && !whyNot(coupon, query)
  return success(isOffered ? couponReply(coupon, unitsOf(query)) : {})
})

route('POST', 'api', 'coupons/share', { key: 'app', hotelId: text }, ({ body }) =>
  propertyWithId(body.hotelId).discountable
    ? success(couponReply(couponCalled('BAGI100'), 1))
    : refusal('This property takes no coupons'),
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
  const reason = coupon ? whyNot(coupon, query) : "Coupon doesn't exists"
  if (!coupon || reason) return { ...refusal(reason), data: [] }
  const units = unitsOf(query)
  return success([couponReply(coupon, units)], { amount: discountOf(coupon, query.purchase, units) })
})

route('GET', 'api', 'coupons/readyToUseList', { key: 'app', ...purchase }, () =>
  success(coupons.filter(({ listed }) => listed).map(coupon => couponReply(coupon, 1))),
)

/** Why a coupon cannot be used for a stay; "" when it can. */
function whyNot({ refusal = '', stayDurationType, minNumberOfNights }: Coupon, query: Members): string {
  const { stayDurationType: asked } = query
  if (asked !== undefined && !stayDurationType.includes(asked as StayType)) {
    return `This coupon is for ${stayDurationType.join(' and ')} stays only`
  }
  return nightsOf(query) < minNumberOfNights ? `This coupon is for ${minNumberOfNights} nights or more` : refusal
}

/** The nights of one payment when they are known, else of the stay. */
const nightsOf = ({ numberOfNights, checkInDate, checkOutDate }: Members) =>
  Number(numberOfNights ?? daysBetween(String(checkInDate), String(checkOutDate)))

/** Nights, or months of a longer stay. */
const unitsOf = (query: Members) =>
  query.stayDurationType === 'daily' ? nightsOf(query) : Math.max(1, Math.round(nightsOf(query) / 30))

function couponReply({ perUnit, maxDiscount, ...coupon }: Coupon, units: number) {
  const times = perUnit ? units : 1
  return {
    ...coupon,
    amount: coupon.amount * times,
    maxDiscount: maxDiscount && maxDiscount * times,
    listed: undefined,
    refusal: undefined,
  }
}
