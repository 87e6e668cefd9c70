import type { BackendText } from '@/core/texts/backendText'
import type { Day } from '@/core/time/day'

/** The details of an ordered stay in a partner hotel. Amounts are in rupiah and cover all nights. */
export interface NetworkDetails {
  /** "expedia" for a partner hotel. Missing for our own homes. */
  externalSource?: string
  otherFacilities?: { _id?: string; name: BackendText }[]
  /** All facilities. `otherFacilities` only has the most important ones. */
  allFacilities?: { name?: BackendText }[]
  /** What the booked rate includes. */
  rateAmenities?: { id: string; name: string }[]
  checkinTime?: string
  checkoutTime?: string
  checkinMinimumAge?: string | number
  /** HTML in English. `checkinInstruction_id` is the same text in Indonesian. */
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
  /** Whether the guest could choose between several beds. */
  bedMultiple?: boolean
  messageCenter?: string
}

interface BedGroup {
  description: string
  /** Sent with a reservation to choose the beds. */
  token: string
}

/** The rate of a partner hotel's room. Amounts are in rupiah and cover all nights. */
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

/** A partner hotel's room, as it is offered for one stay. Amounts are in rupiah per night. */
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
  /** The index of the chosen beds in `externalInfo.bedGroup`. */
  selectedBedIndex?: number
}

/** The data for reserving a room. The checkout needs it to repeat a reservation whose response was lost. */
export interface SendOfferExpediaPayload {
  room: HotelRoom
  checkInDate: Day
  checkOutDate: Day
  guest: { adult: number; childAges: number[] }
  nights: number
}
