import type { StayDurationType } from '@/core/constants'
import { addDays, addMonths, type Day } from '@/core/day'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { propertyPage } from '@/homes/propertyPage'
import { updateSelectedAccommodation } from '@/homes/selectHome'
import { fetchAccommodationData, fetchAccommodationRooms, updateAccommodationRoomDetail } from '@/property/actions'
import { doUpdateSearch } from '@/search/actions'
import type { SearchLocation, SearchParams } from '@/search/types'

import { networkOf, viewHome } from '../bookingView'
import type { StayHome } from '../types'

/** A home as a search names it, whichever of its two forms it has here. */
function locationOf(home: StayHome): SearchLocation {
  const { hotelId: id, hotelName, name = hotelName ?? '', propertyType: category, urlName, city } = viewHome(home)
  return { id, name, category, urlName, city: { urlName: city?.urlName ?? home.cityUrlName ?? '' } }
}

/** Opens the page of a home where the guest has stayed, for the stay of the last search or for the one that is given. */
export const openStayHome =
  (home: StayHome, stay?: Partial<SearchParams>): AppThunk =>
  (dispatch, getState) => {
    if (!NavigationService.canRun('navigate')) return
    const location = locationOf(home)
    dispatch(doUpdateSearch({ ...getState().searchReducer.search, parentBookingId: null, location, ...stay }))
    dispatch(updateSelectedAccommodation(location))
    const isNetwork = networkOf({ selectedHotels: [home] }) !== undefined
    const onePrice = stay && { show3Prices: false, handpicked: false }
    NavigationService.navigate('accommodationDetail', propertyPage(isNetwork, onePrice ?? {}))
  }

interface EndingStay {
  hotel: StayHome
  checkout: Day
  stayDurationType?: StayDurationType
  numberOfGuests?: number | string
}

/** What follows a stay: another month of a monthly one, or else another night. */
export const stayAfter = ({ checkout, stayDurationType = 'daily', numberOfGuests = 1 }: Omit<EndingStay, 'hotel'>) => ({
  checkInDate: checkout,
  checkOutDate: stayDurationType === 'monthly' ? addMonths(checkout, 1) : addDays(checkout, 1),
  stayDurationType,
  numberOfGuests: Number(numberOfGuests),
})

/** Opens the page of a home for the time after a stay there. */
export const extendStay = ({ hotel, ...stay }: EndingStay) => openStayHome(hotel, stayAfter(stay))

/** Finds the room of a stay for the night after it, for as long as somebody wants to know. */
export const prepareExtension =
  ({ hotel, checkout, numberOfGuests }: EndingStay, isWanted: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!isWanted()) return
    const location = locationOf(hotel)
    const night = stayAfter({ checkout, numberOfGuests })
    dispatch(doUpdateSearch({ ...getState().searchReducer.search, parentBookingId: null, location, ...night }))
    dispatch(updateSelectedAccommodation(location))
    await dispatch(fetchAccommodationData())
    if (!isWanted()) return
    const rooms = await dispatch(fetchAccommodationRooms(false))
    if (!isWanted()) return
    const room = rooms.findLast(({ roomId }) => roomId === hotel.hotelRoomId)
    dispatch(updateAccommodationRoomDetail(room ?? null))
  }
