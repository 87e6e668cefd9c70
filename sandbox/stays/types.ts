import type { Day } from '@/core/time/day'

import type { User } from '../account/records'
import type { Gaps } from '../core/gaps'
import type { StayType } from '../property/types'
import type { Care } from './services/types'

/** A stay from the bid to its end. Amounts are in rupiah. */
export interface Order {
  /** The code that the bid and its booking share, such as "RMX60001". */
  genId: string
  orderId: string
  bidId: string
  bookingId: string
  /**
   * The `genId` of the user. It is missing until a guest signs in to pay, or adds a booking that was made elsewhere.
   */
  user?: string

  /** The id of the property. */
  property: string
  /** The id of the room. */
  room: string
  /** The bed that the guest has chosen at a hotel of the network. */
  bed?: string
  checkin: Day
  checkout: Day
  stayDurationType: StayType
  adults: number
  childAges: number[]
  searchTerm: string

  /** The price of one night or month, or the first payment of a yearly stay. */
  price: number
  /** The price of each day of a monthly stay beyond whole months. */
  dailyPrice: number
  fees: Fee[]
  plan?: PlanPart[]
  /** The `genId` of the order that this one extends. */
  parentBooking?: string
  /** The host's decision, or "none" if the order needs no decision. */
  host: 'none' | 'waiting' | 'accepted' | 'refused'
  refusedAt?: number

  /** What the guest has entered at the checkout, like `guest` and `requests`. */
  contact: Record<string, string>
  guest: Record<string, string>
  requests: Record<string, unknown>
  payment?: Payment
  bookedAt?: number
  /** The PIN with which a user can add a booking that was made elsewhere. */
  pin?: string

  checkinTime: string
  checkoutTime: string
  /** The address of the photo of the guest's identity card. */
  idPhoto?: string
  checkedIn: boolean
  doorCode: string
  inventoryAnswer?: 'yes' | 'no'
  report?: object
  review?: object
  /** The id of the staff member who looks after the stay. */
  staff?: string
  /** The number of photos of the handover. */
  handover: number
  claimed?: true
  /** The address of the page on which guests of the hotel network write to the hotel. */
  messageCenter?: string
  deposits: Deposit[]
  /** The id of the user's bank account that gets the deposit back. */
  refundAccount?: string
  /** The id with which the app requests the services of the stay. */
  reservation?: string
  care?: Care
  gaps?: Gaps
}

export interface Fee {
  title: string
  amount: number
  /** "Additional Item" for an add-on. */
  type: string
  hotelAdditionalItemId?: string
}

/** One payment of a payment plan. */
interface PlanPart {
  dueDate: Day
  amount: number
  /** `amount` with the fees, if they are part of this payment. */
  amountWithFee: number
  paid: boolean
  /** The id of the page on which this payment is made. */
  linkId: string
}

export interface Payment {
  status: 'pending' | 'confirmed'
  paymentType: string
  /** The bank that receives the money. */
  bank?: string
  dateExpired: number
  paidAt?: number
  /** How often the app is still told "pending" after the guest has paid. */
  pendingReads: number
  /** Whether the order stays unbooked although it is paid. */
  isHeld?: boolean
  /** The beginning and the end of the card's number: "481111-1114". */
  card?: string
  /** The card to save for the user after a successful payment. */
  keptCard?: User['ccInfo']
  /** The code that the bank has sent when it refused the card. */
  refusal?: string

  /** The amount due without the deposit. */
  amount: number
  /** The deposit that is paid together with the stay. */
  deposit: number
  /** The amount that the guest has paid, with the deposit. */
  realAmount: number
  fee: number
  coupons: { code: string; amount: number }[]
  points: { point: number; amount: number }[]
  ccPromo?: { amount: number }
  transactionId: string
  va?: { bank: string; number: string; biller_code?: string }
  /** What the guest has reported about a bank transfer. */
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
