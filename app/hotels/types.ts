import type { BackendText } from '@/core/texts/backendText'

/** What the hotel network says of a stay that somebody has ordered there. Amounts are rupiah for all nights. */
export interface NetworkDetails {
  /** "expedia" marks a stay of the network; homes of our own have none. */
  externalSource?: string
  otherFacilities?: { _id: string; name: BackendText }[]
  /** What the booked rate includes. */
  rateAmenities?: { id: string; name: string }[]
  checkinTime?: string
  checkoutTime?: string
  checkinMinimumAge?: string | number
  /** With markup, like all texts that follow. */
  checkinInstruction?: string
  checkinInstruction_id?: string
  checkinSpecialInstruction?: BackendText
  fee?: Record<string, BackendText>
  policies?: BackendText
  childAges?: number[]
  expediaPriceExcludeTax?: number
  expediaSellPrice?: number
  /** To be paid at the hotel. */
  expediaPropertyFee?: number
  promotions?: string
  expediaBeds?: string
  /** The rate had more than one bed to choose from. */
  bedMultiple?: boolean
  messageCenter?: string
}
