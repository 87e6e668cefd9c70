import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { clock } from '@/core/time/clock'
import { openStayHome } from '@/stays/actions'
import type { Bid } from '@/stays/shared/bid'

import { bookingIdOf } from '../selectors'
import { openMyBookings } from './paidStay'

/** Goes back to the unit after a failed payment, or to the page of its home when the app no longer knows the unit. */
export const openAnotherTry =
  (bid: Bid = {}): AppThunk =>
  (dispatch, getState) => {
    const { accommodationData: property, accommodationRoomDetail: room } = getState().accommodationReducer
    const [home] = bid.selectedHotels ?? []
    const isKnown = room && property && property._id === home?.hotelId
    if (isKnown) NavigationService.navigate('accommodationDetail', { screen: 'accommodationUnitDetail' })
    else if (home?.urlName) dispatch(openStayHome(home, stayOf(bid)))
    else openMyBookings()
  }

/** The stay of a bid; nothing when its first day has passed. */
function stayOf({ formattedCheckinDate: checkInDate = '', formattedCheckoutDate: checkOutDate = '', ...bid }: Bid) {
  if (checkInDate < clock.today()) return undefined
  const { stayDurationType = 'daily', numberOfGuests = 1, parentBooking } = bid
  return {
    checkInDate,
    checkOutDate,
    stayDurationType,
    numberOfGuests: Number(numberOfGuests),
    parentBookingId: bookingIdOf({ booking: parentBooking }) ?? null,
  }
}
