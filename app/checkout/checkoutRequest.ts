import type { SessionUser } from '@/account/types'
import { RUMORA_USER_AGENT } from '@/core/constants'
import { DAY } from '@/core/time/durations'
import type { DeviceInfo, UtmDetails } from '@/core/types'

import { PAYMENT } from './paymentCodes'
import type { PricedOffer } from './pricedOffer'
import type { Discount, GuestInfo } from './types'

/** What the payment gateway receives, with members of the payment method. */
interface Transaction {
  payment_type: string
  /** The amount is rupiah in digits. */
  transaction_details: { order_id: string; gross_amount: string }
  [ofMethod: string]: unknown
}

/** What a payment method adds to a checkout. */
export interface CheckoutParameters {
  /** The code of the method, or "coupon" and "point" when these pay it all. */
  paymentType: string
  bank?: string
  transData?: Transaction
  [ofMethod: string]: unknown
}

interface Checkout {
  offer: PricedOffer
  guestInfo: GuestInfo
  user: SessionUser
  app: Partial<DeviceInfo>
  currencyId: string
  campaign: Required<UtmDetails>
}

/** The body of the request that pays a bid. */
export function checkoutRequest(parameters: CheckoutParameters, checkout: Checkout) {
  const { offer, guestInfo, user, app, currencyId, campaign } = checkout
  const key = user.isLoggedIn ? user.key : undefined
  const countryId = guestInfo.country?.id
  const isHeldBack = offer.bidMode === 'wait' && parameters.paymentType === PAYMENT.CREDIT_CARD.TYPE
  return {
    key,
    userKey: key,
    userId: user.isLoggedIn ? user.id : undefined,
    sesId: user.sesId,
    customerIpAddress: app.ipAddress,
    customerUserAgent: app.userAgent,
    currencyId,
    contactName: guestInfo.name,
    contactPhone: guestInfo.guestPhone || guestInfo.phone,
    contactEmail: guestInfo.email,
    contactCountryId: countryId,
    guestName: guestInfo.guestName,
    guestCountryId: countryId,
    guestEmail: guestInfo.guestEmail,
    orderId: offer.orderId,
    bidMode: offer.bidMode,
    userAgent: RUMORA_USER_AGENT,
    searchTerm: offer.searchTerm,
    bidId: offer.id,
    rpmCheckinTime: guestInfo.guestCITime || undefined,
    ...requestsOf(offer, guestInfo),
    expediaBedId: guestInfo.expediaBedId || undefined,
    ...(offer.discountable && discountMembers(offer.discount)),
    preferredResponseDuration: isHeldBack ? DAY : undefined,
    payDeposit: offer.payDeposit ? 1 : undefined,
    ...withContact(parameters, guestInfo),
    ...campaign,
  }
}

/** The guest's answers that the building needs for a long stay. */
function requestsOf({ isMonthly, isYearly, isREALTY, isUnfurnished }: PricedOffer, guestInfo: GuestInfo) {
  if (!isMonthly && !isYearly) return {}
  const { accessParking, loadingItems, amountItems, propertyModification, propertyModificationOthers } = guestInfo
  const access = accessParking ? { accessParking, loadingItems, amountItems } : {}
  if (!propertyModification || (!isREALTY && !isUnfurnished)) return access
  return { ...access, propertyModification, propertyModificationOthers: propertyModificationOthers || undefined }
}

/** The discount of a payment. A card promotion is sent with the parameters of the card instead. */
function discountMembers(discount?: Discount) {
  if (discount?.type === 'coupon') return { couponId: discount.couponId || undefined }
  return discount?.type === 'point' ? { point: discount.point } : {}
}

/** Adds the payer: to the data for the gateway if there is one, else to the data for the backend. */
function withContact(parameters: CheckoutParameters, { name, email, phone }: GuestInfo) {
  const [first_name = '', last_name = ''] = name.split(' ')
  const customer_details = { first_name, last_name, email, phone }
  const { transData } = parameters
  return transData
    ? { ...parameters, transData: { ...transData, customer_details } }
    : { ...parameters, ...customer_details }
}
