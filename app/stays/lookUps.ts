import { kweApi } from '@/core/httpClient'
import { resultOf, type Envelope } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'

import { pathTo } from './requests'
import type { BookingRef, CheckinDetail } from './types'

type LookupCode = 'need_login' | 'booking_not_found' | 'unexpected_error'

/** A booking that was looked for, or why there is none to show. */
export type BookingLookup<Data> = { success: true; data: Data } | { success: false; code?: LookupCode; reason?: string }

/** Asks for a booking of the signed-in user. */
const lookUp =
  <Data>(path: string | undefined, missing: string): AppThunk<Promise<BookingLookup<Data>>> =>
  async (_, getState) => {
    const { userData } = getState().userReducer
    if (!userData) return { success: false, code: 'need_login', reason: i18n.t('alert.userNotLogin') }
    if (!path) return { success: false, code: 'booking_not_found', reason: missing }
    const reply = await kweApi.get<Envelope<Data | undefined>>(path, { key: userData.key })
    if (!reply.data) return { success: false, code: 'unexpected_error', reason: i18n.t('alert.wentWrong') }
    const result = resultOf(reply)
    return result.status === 'success' && result.data
      ? { success: true, data: result.data }
      : { success: false, code: 'booking_not_found', reason: missing }
  }

export const requestLatestActiveBooking = (): AppThunk<Promise<BookingLookup<BookingRef>>> => dispatch =>
  dispatch(lookUp('bookings/getLatestActiveBooking', i18n.t('alert.noActiveBooking')))

export const requestCheckinDetail =
  (bookingGenId?: string): AppThunk<Promise<BookingLookup<CheckinDetail>>> =>
  dispatch =>
    dispatch(lookUp(pathTo('rpm/getForDepositPayment', bookingGenId), ''))
