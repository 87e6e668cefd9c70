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

/** A room inside a unit, with its furniture. */
export interface UnitRoom extends Partial<WithName> {
  _id?: string
  roomFurnitures?: WithName[]
  bedConfig?: BedConfig[]
}

interface UnitRecord extends Partial<WithName> {
  _id?: string
  unitType?: string | number
  numberOfBathroom?: number
  size?: string | number
  bedConfig?: BedConfig[]
}

/** A photo with an optional caption. */
interface GalleryPicture extends PhotoSizes {
  _id: string
  c_url: string
  imageDescription?: string
}

interface Building extends Partial<WithName> {
  facilities?: PropertyFacility[]
  videoUrl?: string
  /** A notice that pops up on the pages of all homes in the building. */
  popUpInfo?: string
  popUpInfoEn?: string
  /** The weekdays on which guests cannot check in; 0 is Sunday. */
  notAvailableForCheckInDay?: number[]
}

interface RoomInventory {
  _id: string
  roomName: string
  listInventories?: { furniture?: WithName }[]
  bedConfig?: BedConfig[]
}

/** A home as the backend sends it for its page. Amounts are in rupiah. */
export interface PropertyData extends PropertyRecord {
  genId: string
  status?: string
  stars?: number
  discountable?: boolean
  isLegacy?: boolean
  isCompletedRealtyData?: boolean
  /** "online" for a partner hotel. */
  expediaItemStatus?: string

  address?: string
  country?: WithName
  building?: Building
  komplek?: WithName
  googleStreetViewUrl?: string
  /** When the home went live, in Unix milliseconds. */
  activeDate?: number

  images?: GalleryPicture[]
  imagesGuestReview?: (PhotoSizes & Pick<GalleryPicture, 'imageDescription'>)[]
  videosGuestReviewUrl?: { url: string; imageUrl?: string }[]
  videoUrl?: string
  photo360enabled?: boolean
  photo360?: string

  /** Many texts have two fields, one for each language. A suffix such as `_eng` names the language of its field. */
  description?: string
  description_eng?: string
  intro?: string
  intro_eng?: string
  checkinInstruction?: string
  checkinInstruction_id?: string
  additionalInfos?: { title?: string; title_eng?: string; description?: BackendText }[]
  depositInfo?: string
  depositInfo_eng?: string

  /** The fields from here to `nearbyRestaurant` are only set for partner hotels. */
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
  /** Older records have this field instead of `listRoomInventories`. */
  unitRooms?: UnitRoom[]
  /** Only the first unit is used. */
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
  /** If `place_id` is set, the reviews are on an external site. */
  tripAdvisorRating?: { place_id?: string; avgrating?: number; reviews?: object[] }
}

export type RatedAspect = 'cleanliness' | 'satisfaction' | 'affordability' | 'checkin' | 'staff' | 'location'

/** A review by a guest. If `user` and `booking` are set, the name and the date are taken from the booking. */
export interface ReviewRecord {
  user?: string
  username?: string
  booking?: { guestName?: string; formattedCheckinDate?: Day }
  dateCreated?: number
  ratings?: Partial<Record<RatedAspect, number | string>>
  review?: string
}

export interface RoomPaymentPlan {
  price: number
  /** The number of instalments. */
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
  /** The weekday that the promotion is for; 1 is Monday. */
  bookingday?: number
}

/** What the price includes, as text or as lists of included and excluded items. */
interface StayNotesRecord {
  en?: string | Record<string, string[]>
}

/** A room with its prices for the searched stay, as the backend sends it. Amounts are in rupiah. */
export interface RoomsPrice {
  hotelRoomId: string
  roomName: string
  size?: string | number
  breakfastIncluded?: boolean
  bedConfig?: BedConfig[]
  /** The number of guests that the price includes. `maxCapacity` is the highest number allowed. */
  roomCapacity: number
  maxCapacity?: number
  /** The price of one night, month or year, depending on the searched type of stay. */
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
  /** The percentage by which a promotion has already reduced `directBookPrice`. */
  discount?: number
  discountType?: string
  discountId?: string
  /** The charge per night for each extra guest. Not charged if `multiplyByGuest` is set. */
  pricePerPerson?: number
  multiplyByGuest?: boolean
  additionalFees?: { title?: string; amount: number }[]
  holidayCharge?: boolean
  externalSource?: string
  /** The monthly fee of the building. `isAutoGeneratedIPL` tells whether it is an estimate. */
  maintenanceFee?: number
  isAutoGeneratedIPL?: boolean
  /** The shortest stay, in months, for which a viewing can be requested; 0 if there are no viewings. */
  minMonthReqShowing?: number
  /** The weekdays on which guests cannot check in; 0 is Sunday. */
  notAvailableForCheckInDay?: number[]

  /** Whether the host has to confirm each booking. */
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
