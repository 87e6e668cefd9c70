import { ask, pathTo, writeThenLook } from '@/core/ask'
import { kweApi } from '@/core/httpClient'
import { resultOf, withData, type Envelope, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'

import type { BookingRecord, OpsData } from '../types'

const post = { method: 'post' } as const

/** The staff member of a stay; an empty record when there is none. */
export const requestOpsData =
  (bookingGenId: string): AppThunk<Promise<Result<OpsData>>> =>
  async dispatch => {
    const staff = await dispatch(ask<OpsData | undefined>('user', pathTo('bookings/getOpsData', bookingGenId)))
    return withData(staff, (data = {}) => data)
  }

type Booking = Pick<BookingRecord, '_id' | 'genId'>

/** Reads a value of a booking from the backend. */
const lookAt =
  <Found>(
    { _id }: Booking,
    find: (booking: BookingRecord) => Found | undefined,
  ): AppThunk<Promise<Found | undefined>> =>
  async dispatch => {
    const present = await dispatch(ask<BookingRecord | undefined>('user', pathTo('bookings', _id)))
    return present.status === 'success' && present.data ? find(present.data) : undefined
  }

interface Opinion {
  value: string
  checked: boolean
}

interface StaffReport {
  reports: Opinion[]
  complaint: string
}

/** Sends the guest's report about the housekeeper, which is possible once. */
export const submitReport = (booking: Booking, report: StaffReport) =>
  writeThenLook<unknown>(
    reportStaff(booking.genId, report),
    lookAt(booking, present => present.report),
  )

const reportStaff =
  (bookingGenId: string | undefined, report: StaffReport): AppThunk<Promise<Result<unknown>>> =>
  async (_, getState) => {
    const key = getState().userReducer.userData?.key
    const path = pathTo('bookings/submitReport', bookingGenId) ?? ''
    const reply = await kweApi.post<Envelope<unknown> & { insufficientData?: boolean }>(path, { key, ...report })
    const result = resultOf(reply)
    const isShort = result.status === 'failed' && reply.data?.insufficientData
    return isShort ? { ...result, errorCode: 'insufficientData' } : result
  }

export const submitReview = (
  bookingGenId: string | undefined,
  review: { reviews: Opinion[]; suggestion: string; rating: number },
) => ask('user', pathTo('bookings/submitReview', bookingGenId), review, post)

/** Whether the staff went through the inventory with the guest. */
export const submitInventoryWithStaff = (booking: Booking, answer: { status: 'yes' | 'no' }) =>
  writeThenLook<unknown>(
    ask('user', pathTo('rpm/checkInventoryHK', booking.genId), answer, post),
    lookAt(booking, ({ rpmInventoryChecked: given }) => (given === 'pending' ? undefined : given)),
  )
