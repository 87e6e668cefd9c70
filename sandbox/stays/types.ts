import type { Day } from '@/core/time/day'

import type { User } from '../account/records'
import type { Gaps } from '../core/gaps'
import type { StayType } from '../property/types'
import type { Care } from './services/types'

/** A stay, from the bid until the end. Amounts are in rupiah. */
export interface Order {
  /** The code of both the bid and the booking, such as "RMX60001". */
  genId: string
  orderId: string
  bidId: string
  bookingId: string
  /** The `genId` of the user. Missing until the guest signs in to pay, or adds a booking that was made elsewhere. */
  user?: string

  /** The id of the property. */
  property: string
  /** The id of the room. */
  room: string
  /** The bed that the guest has chosen in a partner hotel. */
  bed?: string
  checkin: Day
  checkout: Day
  stayDurationType: StayType
  adults: number
  childAges: number[]
  searchTerm: string

  /** The price of one night or month, or the first payment for a yearly stay. */
  price: number
  /** The price of each day after the last full month of a monthly stay. 0 for other stays. */
  dailyPrice: number
  fees: Fee[]
  plan?: PlanPart[]
  /** If the stay extends an earlier one, the `genId` of the earlier order. */
  parentBooking?: string
  /** The decision of the host, or "none" if no decision is needed. */
  host: 'none' | 'waiting' | 'accepted' | 'refused'
  refusedAt?: number

  /** `contact`, `guest` and `requests` are what the guest has entered at the checkout. */
  contact: Record<string, string>
  guest: Record<string, string>
  requests: Record<string, unknown>
  payment?: Payment
  bookedAt?: number
  /** The PIN with which a user can add a booking that was made elsewhere. */
  pin?: string

  checkinTime: string
  checkoutTime: string
  /** The URL of a photo of the guest's identity card. */
  idPhoto?: string
  checkedIn: boolean
  doorCode: string
  inventoryAnswer?: 'yes' | 'no'
  report?: object
  review?: object
  /** The id of the staff member who looks after the stay. */
  staff?: string
  /** The number of photos that were taken when the home was handed over. */
  handover: number
  /** Set if the guest has taken over a booking that was made elsewhere. */
  claimed?: true
  /** The path of the page on which guests write messages to a partner hotel. */
  messageCenter?: string
  deposits: Deposit[]
  /** The id of the user's bank account to which the deposit is refunded. */
  refundAccount?: string
  /** The id under which the app finds the services of the stay. */
  reservation?: string
  care?: Care
  gaps?: Gaps
}

export interface Fee {
  title: string
  amount: number
  /** "Additional Item" for add-ons, and "" for other fees. */
  type: string
  hotelAdditionalItemId?: string
}

/** One payment of a payment plan. */
interface PlanPart {
  dueDate: Day
  amount: number
  /** `amount` plus the fees, if the fees are due with this payment. */
  amountWithFee: number
  paid: boolean
  /** The id of the web page on which this payment is made. */
  linkId: string
}

export interface Payment {
  status: 'pending' | 'confirmed'
  paymentType: string
  /** The bank that receives the money. */
  bank?: string
  dateExpired: number
  paidAt?: number
  /** How often the app still gets the status "pending" after the guest has paid. */
  pendingReads: number
  /** Whether the order is paid, but not booked. */
  isHeld?: boolean
  /** The first six and last four digits of the card, such as "481111-1114". */
  card?: string
  /** The card data to save after a successful payment. */
  keptCard?: User['ccInfo']
  /** The bank's error code, if it has refused the card. */
  refusal?: string

  /** The amount due without the deposit. */
  amount: number
  /** The deposit that is paid together with the stay. */
  deposit: number
  /** The amount that the guest has paid, including the deposit. */
  realAmount: number
  fee: number
  coupons: { code: string; amount: number }[]
  points: { point: number; amount: number }[]
  ccPromo?: { amount: number }
  transactionId: string
  va?: { bank: string; number: string; biller_code?: string }
  /** What the guest has entered about a bank transfer. */
  transfer?: object
}

interface Deposit {
  _id: string
  type: string
  amount: number
  status: 'received' | 'needPayment' | 'confirmed' | 'needConfirm' | 'refunded' | 'pending'
  paymentType?: string
  formattedDueDate: Day
}
