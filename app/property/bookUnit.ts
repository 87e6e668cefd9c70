import { formatDayDashed } from '@/core/day'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { firebase } from '@/platform/firebase'
import { askUser } from '@/platform/systemQuestion'
import { doUpdateSearch } from '@/search/actions'

import { logOnPage, trackOnPage } from './pageEvents'
import { getAccommodationRooms } from './selectors'
import type { PricedRoom } from './types'
import { updateAccommodationRoomDetail } from './updates'

/** The way to the booking: to the only room, or to the choice of rooms and dates. */
export const showUnitList = (): AppThunk => (dispatch, getState) => {
  if (!NavigationService.canRun('navigate')) return
  dispatch(trackOnPage('pilih_unit_button'))
  firebase.analytics().logEvent('click_item', { name: 'book_submit' })

  const rooms = getAccommodationRooms(getState())
  const [room] = rooms
  if (!room || rooms.length > 1) {
    if (!room) dispatch(logOnPage('click_change_date'))
    NavigationService.navigate('accommodationUnitList')
    return
  }

  const { numberOfGuests = 1 } = getState().searchReducer.search
  if (room.multiplyByGuest && numberOfGuests !== 1)
    askForFewer(i18n.t('unitQuestion.onePerson'), () => dispatch(openUnit(room, 1)))
  else if (room.maxCapacity < numberOfGuests)
    askForFewer(i18n.t('unitQuestion.maxPersons', { count: room.maxCapacity }), () =>
      dispatch(openUnit(room, room.maxCapacity)),
    )
  else {
    const { checkInDate, checkOutDate, stayDurationType } = getState().searchReducer.search
    dispatch(
      logOnPage('click_select_unit', {
        check_in: formatDayDashed(checkInDate),
        check_out: formatDayDashed(checkOutDate),
        stay_duration_type: stayDurationType,
      }),
    )
    dispatch(openUnit(room))
  }
}

const askForFewer = (message: string, onPress: () => void) =>
  askUser({
    title: i18n.t('common.confirmation'),
    message,
    buttons: [{ text: i18n.t('common.Cancel') }, { text: i18n.t('common.Continue'), onPress }],
    isDismissible: true,
  })

const openUnit =
  (room: PricedRoom, numberOfGuests?: number): AppThunk =>
  (dispatch, getState) => {
    if (!NavigationService.canRun('navigate')) return
    if (numberOfGuests) dispatch(doUpdateSearch({ ...getState().searchReducer.search, numberOfGuests }))
    dispatch(updateAccommodationRoomDetail(room))
    NavigationService.navigate('accommodationUnitDetail')
  }
