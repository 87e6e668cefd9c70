import { anything, count, date, flag, inText, listOf, number, text, type Values } from '../../core/schema'
import { stayType } from '../../property/types'

const ofPartnerHotel = {
  'expediaFlag?': count,
  'expediaPropertyId?': text,
  'expediaRoomId?': text,
  'expediaRateId?': text,
  'expediaToken?': text,
  'expediaBedConfig?': text,
  'expediaBedMultiple?': flag,
  'expediaRoomName?': text,
  'expediaPromotions?': text,
  'rateAmenities?': anything,
}

/** The fields that the app sends to place a bid. */
export const bidFields = {
  bidHotelCount: text,
  numberOfRooms: text,
  preferredResponseDuration: text,
  isFromBuyNow: flag,
  guestKeyBackup: count,
  breakfastIncluded: text,
  formattedCheckinDate: date,
  formattedCheckoutDate: date,
  numberOfNights: inText(count),
  stayDurationType: stayType,
  hotelId0: text,
  'hotelId0externalDetail?': anything,
  'hotelId0externalSource?': text,
  hotelRoomId0: text,
  price: inText(number),
  searchTerm: text,
  sesId: text,
  'numberOfGuests?': inText(count),
  'childAges?': listOf(count),
  isExtension: flag,
  'parentBookingId?': text,
  'numberOfInstallment?': count,
  'addOnIds?': listOf(text),
  userId: text,
  contactCountryId: text,
  guestCountryId: text,
  contactEmail: text,
  contactName: text,
  contactPhone: text,
  guestName: text,
  ...ofPartnerHotel,
}

export type BidForm = Values<typeof bidFields>
