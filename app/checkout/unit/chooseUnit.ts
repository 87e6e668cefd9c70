import { addDays } from '@/core/day'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { firebase } from '@/platform/firebase'
import { askUser } from '@/platform/systemQuestion'
import { openUnit } from '@/property/shared/openUnit'
import type { PricedRoom } from '@/property/types'

/** A room that asks for more nights than this is let by the month. */
const MAX_DAILY_MINIMUM = 20

/** Opens the booking of a room. A stay that is too short for it can be made as long as it has to be. */
export const chooseUnit =
  (room: PricedRoom): AppThunk =>
  (dispatch, getState) => {
    firebase.analytics().logEvent('click_item', { name: 'room_submit' })
    const { nights, checkInDate, stayDurationType, parentBookingId } = getState().searchReducer.search
    const { minimumStay = 0, bypassMinimumStay, maxCapacity } = room
    const tooMany = i18n.t('unitDetailPage.maxExceeded', { max: maxCapacity })

    const isLongEnough = nights >= minimumStay || stayDurationType !== 'daily'
    if (isLongEnough || bypassMinimumStay || parentBookingId) {
      dispatch(openUnit(room, tooMany))
      return
    }
    const longer = {
      nights: minimumStay,
      checkOutDate: addDays(checkInDate, minimumStay),
      stayDurationType: minimumStay > MAX_DAILY_MINIMUM ? 'monthly' : 'daily',
    } as const
    askUser({
      title: i18n.t('common.confirmation'),
      message: i18n.t('unitDetailPage.minStayProceed', { min: minimumStay }),
      buttons: [
        { text: i18n.t('common.Cancel') },
        { text: i18n.t('common.Proceed'), onPress: () => dispatch(openUnit(room, tooMany, longer)) },
      ],
    })
  }
