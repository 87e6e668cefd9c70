import type { StayDurationType } from '@/core/constants'
import type { Day } from '@/core/time/day'

import type { NetworkDetails } from './hotel/types'

export interface BidPayment {
  /** "pending" until the money has been received, then "confirmed". */
  status?: string
  /** In rupiah, without the deposit that is paid along with the stay. */
  amount?: number
  /** The amount that was received, in rupiah. */
  realAmount?: number
  paymentType?: string
  /** The id of the bank to which the guest transfers the money. */
  bank?: string
  bid?: string
  /** The id of the booking, once the stay is booked. */
  booking?: string
  orderId?: string
  paymentData?: PaymentData
  ccPromo?: { amount?: number }
  points?: { point: number; amount: number }[]
  coupons?: { code: string; amount: number }[]
}

/** The response of the payment gateway. Its fields depend on the payment method. */
interface PaymentData {
  va?: VirtualAccount
  /** The biller code, which a Mandiri virtual account needs before its number. */
  biller_code?: string
  /** Links that open the wallet's app: the first one for ShopeePay, the second one for GoPay. */
  actions?: { url?: string }[]
  /** The URL of a wallet's payment page. */
  checkout_url?: string
  /** The URL of the page on which a card payment is confirmed, or of Kredivo's payment page. */
  redirect_url?: string
  transaction_id?: string
  /** "201" or the number 201 when a card transaction has begun. */
  status_code?: string | number
  transaction_status?: string
  dateExpired?: number
  /** In rupiah. */
  fee?: number
}

export interface VirtualAccount {
  /** In upper or lower case: "bca", "BNI", "cimb niaga". */
  bank: string
  number: string
}

/** An order for a stay, until the stay is booked. */
export interface Bid {
  _id?: string
  genId?: string
  orderId?: string
  /** "approved", "wait" or "rejected". Missing until the bid has been answered. */
  bidStatus?: string
  status?: string
  /** Set once the host has accepted the bid. */
  winner?: unknown
  /** Whether the order is confirmed automatically, without an answer from the host. */
  auto?: boolean
  isFromBuyNow?: boolean
  /** The first entry is the booked home. */
  selectedHotels?: BidHome[]
  /** The price of a night, of a month, or of a whole yearly stay. */
  price?: number
  /** For a monthly stay, the price of each night beyond the whole months. */
  dailyPrice?: number
  breakfastIncluded?: boolean
  numberOfGuests?: number | string
  numberOfRooms?: number | string
  numberOfNights?: number | string
  formattedCheckinDate?: Day
  formattedCheckoutDate?: Day
  stayDurationType?: StayDurationType
  isYearly?: boolean
  installmentData?: PaymentPlan
  /** The earlier booking that is extended: its id or the whole record. */
  parentBooking?: string | { _id?: string }
  /** Whether coupons and points can be used. */
  discountable?: boolean
  searchTerm?: string
  /** "needConf" when the deposit is paid along with the stay. */
  depositStatus?: string
  /** The number of hours within which the order is confirmed after the payment. */
  maxConfirmHour?: number
  /** The shortest stay in months for which a viewing can be requested. */
  minMonthReqShowing?: number
  /** The id or the whole record of the booking, once the stay is booked. */
  booking?: string | { _id?: string }
  /** The code of the booking, once the stay is booked. */
  bookingGenId?: string
  payment?: BidPayment
  dateExpired?: number
  /** Milliseconds that were left for the payment when the response was sent. */
  timeRemaining?: number
}

/** A home, as it was when the bid was made. */
export interface BidHome {
  hotelId?: string
  hotelName?: string
  name?: string
  genId?: string
  urlName?: string
  hotelRoomName?: string
  propertyType?: string
  /** Who manages the home: "RPM" for Rumora, "REALTY" for its owner, or "RTR" for a partner. */
  propertyManagementType?: string
  sellType?: string
  businessModel?: string
  roomCapacity?: number | string
  maxCapacity?: number | string
  pricePerPerson?: number
  additionalFees?: Fee[]
  deposit?: boolean
  depositAmount?: number
  pointRate?: number
  /** A text, or lists of what is included and what is not. */
  monthlyNotes?: { en?: string | Record<string, string[]> }
  yearlyNotes?: { en?: string | Record<string, string[]> }
  flagAPI?: NetworkDetails
  profilePicture?: string
}

export interface Fee {
  title?: string
  amount?: number
  /** "Additional Item" for add-ons that the guest has ordered. */
  type?: string
  hotelAdditionalItemId?: string
}

export interface PaymentPlan {
  installments?: { dueDate?: Day; amount: number; amountWithFee?: number; status?: string }[]
  numberOfInstallment?: number
  /** The length of the stay in months. */
  duration?: number
  formattedCheckinDate?: Day
  formattedCheckoutDate?: Day
}
