import type { BackendText } from '@/core/texts/backendText'
import type { Day } from '@/core/time/day'
import type { PropertyRecord, WithName, PhotoSizes } from '@/homes/types'

export interface PropertyFacility {
  name: BackendText
  favorite?: boolean
  image?: PhotoSizes
}

interface BedConfig {
  qty: number
  type?: string
}

/** A room of the unit with its furniture. */
export interface UnitRoom extends Partial<WithName> {
  _id?: string
  roomFurnitures?: WithName[]
  bedConfig?: BedConfig[]
}

/** The unit as a whole. */
interface UnitRecord extends Partial<WithName> {
  _id?: string
  unitType?: string | number
  numberOfBathroom?: number
  size?: string | number
  bedConfig?: BedConfig[]
}

/** A photo with its caption. */
interface GalleryPicture extends PhotoSizes {
  _id: string
  c_url: string
  imageDescription?: string
}

interface Building extends Partial<WithName> {
  facilities?: PropertyFacility[]
  videoUrl?: string
  /** A text that is shown to everybody who opens one of its homes. */
  popUpInfo?: string
  popUpInfoEn?: string
  /** Weekdays without check-in; 0 is Sunday. */
  notAvailableForCheckInDay?: number[]
}

interface RoomInventory {
  _id: string
  roomName: string
  listInventories?: { furniture?: WithName }[]
  bedConfig?: BedConfig[]
}

/** The record of a home for its page. Amounts are rupiah. */
export interface PropertyData extends PropertyRecord {
  genId: string
  status?: string
  stars?: number
  discountable?: boolean
  isLegacy?: boolean
  isCompletedRealtyData?: boolean
  /** "online" for a network home. */
  expediaItemStatus?: string

  address?: string
  country?: WithName
  building?: Building
  komplek?: WithName
  googleStreetViewUrl?: string
  /** When it went live, in Unix milliseconds. */
  activeDate?: number

  images?: GalleryPicture[]
  imagesGuestReview?: (PhotoSizes & Pick<GalleryPicture, 'imageDescription'>)[]
  videosGuestReviewUrl?: { url: string; imageUrl?: string }[]
  videoUrl?: string
  photo360enabled?: boolean
  photo360?: string

  /** A suffix tells the language of a text, and the text beside it without one is in the other language. */
  description?: string
  description_eng?: string
  intro?: string
  intro_eng?: string
  checkinInstruction?: string
  checkinInstruction_id?: string
  additionalInfos?: { title?: string; title_eng?: string; description?: BackendText }[]
  depositInfo?: string
  depositInfo_eng?: string

  /** Only network homes have these. The fees come by their kind. */
  checkinSpecialInstruction?: BackendText
  policies?: BackendText
  fee?: Record<string, BackendText>
  otherFacilities?: { name: BackendText }[]
  strategicLocation?: BackendText
  otherAttractions?: BackendText
  nearbyRestaurant?: BackendText

  size?: string | number
  unitType?: string | number
  numberOfBathroom?: number
  /** Older records have these in place of `listRoomInventories`. */
  unitRooms?: UnitRoom[]
  /** The unit; only the first entry counts. */
  rooms?: UnitRecord[]
  listRoomInventories?: RoomInventory[]
  electricalPower?: string | number
  prepaidElectricity?: { status?: boolean }
  shareAc?: boolean
  shareAcNotes?: string
  shareAcNotesEng?: string
  checkinTime?: string
  checkoutTime?: string
  checkinMinimumAge?: string | number
  facilities?: PropertyFacility[]

  sumberAir?: string
  airSudahTerpasang?: boolean
  listrikSudahTerpasang?: boolean
  luasBangunan?: number
  panjangTanah?: number
  lebarTanah?: number
  numberOfFloor?: number
  sizeLandArea?: number
  jumlahAc?: number
  kapasitasCarport?: number
  kapasitasGarasi?: number

  deposit?: boolean
  depositAmount?: number
  depositAmountMonthly?: number
  depositAmountYearly?: number
  depositAutoSystem?: boolean

  /** The last day on which a yearly stay can end. */
  formattedContractEndDate?: Day | number
  furnishedByRumora?: boolean
  /** With a `place_id`, guests review the home on another site. */
  tripAdvisorRating?: { place_id?: string; avgrating?: number; reviews?: object[] }
}

export type RatedAspect = 'cleanliness' | 'satisfaction' | 'affordability' | 'checkin' | 'staff' | 'location'

/** A guest's review of a property. With a `user`, the name and the date come from the booking. */
export interface ReviewRecord {
  user?: string
  username?: string
  booking?: { guestName?: string; formattedCheckinDate?: Day }
  dateCreated?: number
  ratings?: Partial<Record<RatedAspect, number | string>>
  review?: string
}

/** One way to pay for a long stay. */
export interface RoomPaymentPlan {
  price: number
  /** How many payments. */
  times: number
  installments: { dueDate: Day; amount: number; amountWithFee: number }[]
}

export interface RoomPromotion {
  _id: string
  type: string
  /** In percent. */
  discount: number
  minimumstay?: number
  formattedStartDate?: Day
  formattedEndDate?: Day
  diffDate?: number
  /** 1 is Monday. */
  bookingday?: number
}

/** What a price includes: a text, or lists of included and excluded items. */
interface StayNotesRecord {
  en?: string | Record<string, string[]>
}

/** A room with its prices for the search, as the backend sends it. Amounts are rupiah. */
export interface RoomsPrice {
  hotelRoomId: string
  roomName: string
  size?: string | number
  breakfastIncluded?: boolean
  bedConfig?: BedConfig[]
  /** Guests that the price includes, and the most that may stay. */
  roomCapacity: number
  maxCapacity?: number
  /** The price of one night, month or year, by the kind of stay that is searched. */
  directBookPrice: number
  dailyPrice?: number
  minPrice?: number
  directBookPriceForDeposit?: number
  dailyPriceActive?: boolean
  monthlyPriceActive?: boolean
  yearlyPriceActive?: boolean
  yearlyPrices?: RoomPaymentPlan[]
  monthlyPrices?: RoomPaymentPlan[]
  checkinPromotions?: RoomPromotion[]
  /** The promotion that `directBookPrice` already counts. */
  discount?: number
  discountType?: string
  discountId?: string
  /** The charge per night for each additional guest, unless the price includes them. */
  pricePerPerson?: number
  multiplyByGuest?: boolean
  additionalFees?: { title?: string; amount: number }[]
  holidayCharge?: boolean
  externalSource?: string
  /** The building's charge for a month, and whether it is only an estimate. */
  maintenanceFee?: number
  isAutoGeneratedIPL?: boolean
  /** The shortest stay, in months, for which a viewing can be requested; 0 if there is none. */
  minMonthReqShowing?: number
  /** Weekdays without check-in; 0 is Sunday. */
  notAvailableForCheckInDay?: number[]

  /** Whether the host has to confirm each bid. */
  manualOffer?: boolean
  images?: PhotoSizes[]
  minimumStay?: number
  monthlyMinimumStay?: number
  bypassMinimumStay?: boolean
  dailyNotes?: StayNotesRecord
  monthlyNotes?: StayNotesRecord
  yearlyNotes?: StayNotesRecord
  suggestionCoupon?: { code?: string; bannerSlogan?: string; bannerDiscountText?: string }
  externalDetail?: object
  unitType?: string | number
  numberOfBathroom?: number
}
