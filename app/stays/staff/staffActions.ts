import { ask, askForReply, pathTo, writeThenLook } from '@/core/http/ask'
import { withData, type Envelope, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'

import type { BookingRecord, OpsData } from '../types'

const post = { method: 'post' } as const

/** Loads the staff member of a stay. The record is empty when there is none. */
export const requestOpsData =
  (bookingGenId: string): AppThunk<Promise<Result<OpsData>>> =>
  async dispatch => {
    const staff = await dispatch(ask<OpsData | undefined>('user', pathTo('bookings/getOpsData', bookingGenId)))
    return withData(staff, (data = {}) => data)
  }

type Booking = Pick<BookingRecord, '_id' | 'genId'>

/** Loads a booking again and returns one of its values. */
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

/** Sends the guest's report about the housekeeper. The backend takes only one. */
export const submitReport = (booking: Booking, report: StaffReport) =>
  writeThenLook<unknown>(
    reportStaff(booking.genId, report),
    lookAt(booking, present => present.report),
  )

interface ReportReply extends Envelope<unknown> {
  /** Whether the form was not filled in completely. */
  insufficientData?: boolean
}

/** A refusal for an incomplete form has the code "insufficientData". */
const reportStaff =
  (bookingGenId: string | undefined, report: StaffReport): AppThunk<Promise<Result<unknown>>> =>
  async dispatch => {
    const path = pathTo('bookings/submitReport', bookingGenId)
    const result = await dispatch(askForReply<ReportReply>('user', path, { ...report }, post))
    const isIncomplete = result.status === 'failed' && result.refusal?.insufficientData
    return isIncomplete ? { ...result, errorCode: 'insufficientData' } : result
  }

export const submitReview = (
  bookingGenId: string | undefined,
  review: { reviews: Opinion[]; suggestion: string; rating: number },
) => ask('user', pathTo('bookings/submitReview', bookingGenId), review, post)

/** Answers whether the staff went through the inventory with the guest. */
export const submitInventoryWithStaff = (booking: Booking, answer: { status: 'yes' | 'no' }) =>
  writeThenLook<unknown>(
    ask('user', pathTo('rpm/checkInventoryHK', booking.genId), answer, post),
    lookAt(booking, ({ rpmInventoryChecked: given }) => (given === 'pending' ? undefined : given)),
  )
