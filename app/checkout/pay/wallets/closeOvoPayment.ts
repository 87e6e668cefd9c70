import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'

import { openMyBookings, openStay } from '../../order/paidStay'
import { requestBidForBookNow } from '../../order/readBid'
import { returnToUnit } from '../../order/returnToUnit'
import { standingOf } from '../../order/standing'
import { requestCheckoutFailure } from '../../updates'
import { deadlineOf } from './wallets'

/**
 * Leaves the screen of an OVO payment. Opens the stay if the bid is paid, "My Bookings" while the bid can still be
 * paid, and otherwise the unit.
 */
export const closeOvoPayment =
  (bidGenId: string): AppThunk<Promise<void>> =>
  async dispatch => {
    const reading = await dispatch(requestBidForBookNow(bidGenId, true))
    if (reading.status === 'failed') DropdownHolder.alert('error', '', reading.reason)
    const bid = reading.status === 'success' ? reading.data : undefined
    if (!bid) return openMyBookings()
    const { at } = standingOf(bid)
    if (at === 'paid') return openStay(bid)
    if (at === 'payable' && deadlineOf(bid) > clock.now()) return openMyBookings()
    dispatch(requestCheckoutFailure({}))
    DropdownHolder.alert('warn', '', i18n.t('paymentPage.alert.cancelled'))
    return dispatch(returnToUnit(bid))
  }
