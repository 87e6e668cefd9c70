import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { formatDayDashed } from '@/core/time/day'
import { firebase } from '@/platform/firebase'

import { getAccommodationRooms } from '../selectors'
import { openUnit } from '../shared/openUnit'
import { logOnPage, trackProperty } from './pageEvents'

/** Opens the room if there is only one, otherwise the list of rooms and dates. */
export const showUnitList = (): AppThunk => (dispatch, getState) => {
  if (!NavigationService.canRun('navigate')) return
  dispatch(trackProperty('pilih_unit_button'))
  firebase.analytics().logEvent('click_item', { name: 'book_submit' })

  const rooms = getAccommodationRooms(getState())
  const [room] = rooms
  if (!room || rooms.length > 1) {
    if (!room) dispatch(logOnPage('click_change_date'))
    NavigationService.navigate('accommodationUnitList')
    return
  }

  const { checkInDate, checkOutDate, stayDurationType } = getState().searchReducer.search
  if (dispatch(openUnit(room, i18n.t('unitQuestion.maxPersons', { count: room.maxCapacity })))) {
    dispatch(
      logOnPage('click_select_unit', {
        check_in: formatDayDashed(checkInDate),
        check_out: formatDayDashed(checkOutDate),
        stay_duration_type: stayDurationType,
      }),
    )
  }
}
