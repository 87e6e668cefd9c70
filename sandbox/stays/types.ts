import type { Day } from '@/core/day'

import type { User } from '../account/records'
import type { Gaps } from '../core/gaps'
import type { StayType } from '../property/types'
import type { Care } from './services/types'

/** What a user has ordered, from the bid to the end of the stay. Amounts are rupiah. */
export interface Order {
  /** The code of the bid and of its booking. */
  genId: string
  orderId: string
  bidId: string
  bookingId: string
  /** The user's code. Missing while a guest has not paid, and of a booking that nobody has added yet. */
  user?: string

  /** Ids. */
  property: string
  room: string
  /** The chosen bed, at the hotel network. */
  bed?: string
  checkin: Day
  checkout: Day
  stayDurationType: StayType
  adults: number
  childAges: number[]
  searchTerm: string

  /** One night, one month, or the first payment of a yearly stay. */
  price: number
  /** A night beyond whole months. */
  dailyPrice: number
  fees: Fee[]
  plan?: Part[]
  /** The code of the order that it extends. */
  parentBooking?: string
  /** What the host says; "none" is asked when the bid is confirmed at once. */
  host: 'none' | 'waiting' | 'accepted' | 'refused'
  refusedAt?: number

  /** The checkout form. */
  contact: Record<string, string>
  guest: Record<string, string>
  requests: Record<string, unknown>
  payment?: Payment
  bookedAt?: number
  /** What the guest of a booking made elsewhere needs to add it. */
  pin?: string

  checkinTime: string
  checkoutTime: string
  /** Where the uploaded photo is. */
  idPhoto?: string
  checkedIn: boolean
  doorCode: string
  inventoryAnswer?: 'yes' | 'no'
  report?: object
  review?: object
  /** The code of the housekeeper. */
  staff?: string
  /** How many photos of the handover there are. */
  handover: number
  claimed?: true
  /** Page on which the guest of the hotel network writes to the property. */
  messageCenter?: string
  deposits: Deposit[]
  /** The user's bank account that gets the deposit back. */
  refundAccount?: string
  /** Keys the in-stay services. */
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

/** One payment of a plan. */
interface Part {
  dueDate: Day
  amount: number
  /** The amount that is due on that day. */
  amountWithFee: number
  paid: boolean
  /** The id of its payment page. */
  linkId: string
}

export interface Payment {
  status: 'pending' | 'confirmed'
  paymentType: string
  /** The receiving bank. */
  bank?: string
  dateExpired: number
  paidAt?: number
  /** How many more reads say "pending" after the guest has paid. */
  pendingReads: number
  /** Whether the order stays unbooked although it is paid. */
  isHeld?: boolean
  /** How the number of the card begins and ends: "481111-1114". */
  card?: string
  /** What the guest wants to keep of it, once it has paid. */
  keptCard?: User['ccInfo']
  /** The card's last refusal. */
  refusal?: string

  /** Without the deposit that is paid along with it. */
  amount: number
  deposit: number
  /** Received. */
  realAmount: number
  fee: number
  coupons: { code: string; amount: number }[]
  points: { point: number; amount: number }[]
  ccPromo?: { amount: number }
  transactionId: string
  va?: { bank: string; number: string; biller_code?: string }
  /** What the guest says about a manual transfer. */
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
