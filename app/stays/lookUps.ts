import { ask, pathTo } from '@/core/ask'
import { requireData, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'

import type { BookingRef, CheckinDetail } from './types'

/** The stay that has begun last. */
export const requestLatestActiveBooking = (): AppThunk<Promise<Result<BookingRef>>> => async dispatch =>
  requireData(await dispatch(ask<BookingRef | undefined>('user', 'bookings/getLatestActiveBooking')))

export const requestCheckinDetail =
  (bookingGenId?: string): AppThunk<Promise<Result<CheckinDetail>>> =>
  async dispatch =>
    requireData(
      await dispatch(ask<CheckinDetail | undefined>('user', pathTo('rpm/getForDepositPayment', bookingGenId))),
    )
