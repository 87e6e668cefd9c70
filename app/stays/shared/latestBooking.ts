import { ask } from '@/core/http/ask'
import { requireData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'

import type { BookingRef } from '../types'

/** Loads the latest current booking. */
export const requestLatestActiveBooking = (): AppThunk<Promise<Result<BookingRef>>> => async dispatch =>
  requireData(await dispatch(ask<BookingRef | undefined>('user', 'bookings/getLatestActiveBooking')))
