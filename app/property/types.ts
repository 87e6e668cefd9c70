import type { StayDurationType } from '@/core/constants'
import type { Day } from '@/core/time/day'
import type { SaleRecord, PropertyRecord, WithName, Place, BuildingSummary } from '@/homes/types'

export type { PropertyFacility, PropertyData } from './record/records'
export type { AccommodationProfile } from './record/profile'
export type { GuestReview, ReviewSummary } from './reviews/reviews'
export type { AccommodationRoomDetail } from './rooms/roomDetail'
export type { InstallmentType, PricedRoom } from './rooms/priceRoom'

/** The lowest price for each kind of stay, in rupiah. */
export interface DisplayPrices {
  displayPrice: number
  displayMonthlyPrice: number
  displayYearlyPrice: number
}

/** Amounts are rupiah. */
export interface Coupon {
  _id?: string
  code: string
  type?: string
  title?: string
  discountType: 'nominal' | 'percentage'
  amount?: number
  percentage?: number
  maxDiscount?: number
  freeNights?: number
  isFlashSaleCoupon?: boolean
  note?: string
  campaign?: string
  /** "YYYYMMDDHHmm" */
  formattedTimeEnd?: string
  /** Whether it is renewed every day. */
  autoApply?: boolean
  minNumberOfNights?: number
  /** The kinds of stay that it is valid for; when missing, all of them. */
  stayDurationType?: StayDurationType[]
  firstBuyerOnly?: boolean
  /** "single": once for each account. */
  usageType?: string
  /** Whether the guest has entered it. It is then kept as long as it is valid for the stay. */
  isEntered?: boolean
}

/** A question of a guest; dates are texts to show. */
export interface Qna {
  user: WithName
  date: string
  text: string
  answer?: { date: string; text: string }
}

/** When a building lets guests in, as "HH:mm"; either can be empty. */
export interface CheckinRange {
  buildingCheckinStartTime: string
  buildingCheckinEndTime: string
}

/** A change to the unit that its tenant may make. */
export interface PropertyModification {
  _id: string
  descriptionEn: string
  descriptionId: string
}

/** An add-on chosen with a room, or a part of one. */
export interface SelectedAddOn {
  _id: string
  parent_id?: string
  price: number
}

/** A booking of the user's that a new stay can extend. */
export interface ExtendableBooking {
  _id: string
  orderId: string
  roomName: string
  rpmRoomNumber?: string
  guestName?: string
  formattedCheckinDate: Day
  formattedCheckoutDate: Day
  /** Fees, and as "Additional Item" what the guest has added. */
  additionalFees?: { itemName?: string; type?: string; hotelAdditionalItemId?: string }[]
}

/** One city tab of a home list. */
export interface HomeCityGroup<Home = PropertyRecord> {
  _id: string
  name: string
  hotels: Home[]
  status: string
  priority: number
}

export type SaleCityGroup = HomeCityGroup<SaleRecord>

/** The deals as the backend sends them: by the name of their city group. */
export type DealMap = Record<string, { _id: string; properties?: PropertyRecord[] }>

export interface PopularBuildingGroup {
  /** The name of the city. */
  name: string
  buildings: Record<string, BuildingSummary>
}

/** A video in which a celebrity shows a home. */
export interface VuzarozarVideo {
  imageUrl?: string
  videoUrl: string
  influencerUsername: string
  hotel: PropertyRecord
}

/** A video with the data for sharing its home. */
export interface SharedVideo extends VuzarozarVideo {
  pageUrl: string
  shareContent: string
}

export interface BudgetCity extends Place {
  _id: string
}
