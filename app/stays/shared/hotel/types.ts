import type { BackendText } from '@/core/texts/backendText'
import type { Day } from '@/core/time/day'

/** The details of an ordered stay in a hotel of the network. Amounts are rupiah for all nights. */
export interface NetworkDetails {
  /** "expedia" for a hotel of the network. Homes of our own have no source. */
  externalSource?: string
  otherFacilities?: { _id?: string; name: BackendText }[]
  /** All facilities. `otherFacilities` are the most important ones. */
  allFacilities?: { name?: BackendText }[]
  /** What the booked rate includes. */
  rateAmenities?: { id: string; name: string }[]
  checkinTime?: string
  checkoutTime?: string
  checkinMinimumAge?: string | number
  /** A text with markup, as the following ones. */
  checkinInstruction?: string
  checkinInstruction_id?: string
  checkinSpecialInstruction?: BackendText
  fee?: Record<string, BackendText>
  policies?: BackendText
  childAges?: number[]
  expediaPriceExcludeTax?: number
  expediaSellPrice?: number
  /** The part of the price that is paid at the hotel. */
  expediaPropertyFee?: number
  promotions?: string
  expediaBeds?: string
  /** Whether there was a choice of beds. */
  bedMultiple?: boolean
  messageCenter?: string
}

/** A choice of beds. */
interface BedGroup {
  description: string
  /** Identifies the choice to the network. */
  token: string
}

/** The rate of a room of the hotel network. Amounts are rupiah for all nights. */
interface HotelRate {
  propertyId?: string
  roomId?: string
  rateId?: string
  bedGroup?: BedGroup[]
  amenities?: unknown
  promotions?: string
  valueAddPromotions?: string[]
  expediaSellPrice?: number
  expediaPriceExcludeTax?: number
  expediaTax?: number
}

/** A room of the hotel network, for one stay. Amounts are rupiah for a night. */
export interface HotelRoom {
  roomId: string
  roomName: string
  images?: { c_url?: string }[]
  /** In square metres. */
  size?: number
  roomCapacity?: number
  priceExcludeTax?: number
  priceStrikeThrough?: number
  directBookPrice: number
  roomsAvailable?: number
  otherFacilities?: { name?: BackendText }[]
  breakfastIncluded?: boolean
  externalDetail?: unknown
  externalSource?: string
  externalInfo?: HotelRate
  /** The place of the chosen beds in the rate's `bedGroup`. */
  selectedBedIndex?: number
}

/** What the reservation of a room needs. The checkout can send it again. */
export interface SendOfferExpediaPayload {
  room: HotelRoom
  checkInDate: Day
  checkOutDate: Day
  guest: { adult: number; childAges: number[] }
  nights: number
}
