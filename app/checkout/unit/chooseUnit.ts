import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { addDays } from '@/core/time/day'
import { firebase } from '@/platform/firebase'
import { askUser } from '@/platform/systemQuestion'
import { openUnit } from '@/property/shared/openUnit'
import type { PricedRoom } from '@/property/types'

/** In nights. A unit with a longer minimum stay is booked by the month. */
const MAX_DAILY_MINIMUM = 20

/**
 * Opens the screen of a unit. If the stay is shorter than the unit's minimum, the guest is first asked to lengthen it.
 */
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
