import { currentCurrency } from '@/core/state/currency'
import type { AppThunk } from '@/core/state/redux'
import { formatDayDashed } from '@/core/time/day'
import { firebase } from '@/platform/firebase'
import type { Bid, BidHome } from '@/stays/shared/bid'

type PaidStay = Pick<
  Bid,
  | 'formattedCheckinDate'
  | 'formattedCheckoutDate'
  | 'numberOfNights'
  | 'numberOfRooms'
  | 'numberOfGuests'
  | 'searchTerm'
  | 'orderId'
>

/** For example "Rumora Residence, Tebet, Jakarta, Indonesia". */
export const destinationText = ({ searchTerm }: PaidStay, { hotelName }: BidHome = {}) =>
  [hotelName, searchTerm].join(', ')

/** Reports a purchase to analytics. `value` is in rupiah. */
export const logPurchase =
  (stay: PaidStay, home: BidHome | undefined, value: number | undefined, coupon: string | undefined): AppThunk =>
  (_, getState) => {
    const place = destinationText(stay, home)
    firebase.analytics().logEvent('ecommerce_purchase', {
      quantity: 1,
      currency: currentCurrency(getState()).symbol,
      value,
      flight_number: home?.genId,
      start_date: formatDayDashed(stay.formattedCheckinDate ?? ''),
      end_date: formatDayDashed(stay.formattedCheckoutDate ?? ''),
      number_of_nights: stay.numberOfNights,
      number_of_rooms: stay.numberOfRooms,
      number_of_passengers: stay.numberOfGuests,
      origin: 'Indonesia',
      destination: place,
      location: place,
      travel_class: home?.propertyManagementType,
      transaction_id: stay.orderId,
      coupon,
    })
  }
