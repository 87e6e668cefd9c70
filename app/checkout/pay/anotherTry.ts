import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import type { Bid } from '@/stays/shared/bid'

import { openMyBookings } from './paidStay'

/** Goes back to the unit after a failed payment, or to all bookings when the app no longer knows the unit. */
export const openAnotherTry =
  (bid?: Bid): AppThunk =>
  (_, getState) => {
    const { accommodationData: property, accommodationRoomDetail: room } = getState().accommodationReducer
    const isKnown = room && property && property._id === bid?.selectedHotels?.[0]?.hotelId
    if (isKnown) NavigationService.navigate('accommodationDetail', { screen: 'accommodationUnitDetail' })
    else openMyBookings()
  }
