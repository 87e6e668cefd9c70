import { ask, askForBody, pathTo, writeThenLook } from '@/core/http/ask'
import { withData, type Envelope, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'

import type { BookingRecord, OpsData } from '../types'

const post = { method: 'post' } as const

/** Loads the staff member who looks after a stay. The record is empty when nobody is assigned. */
export const requestOpsData =
  (bookingGenId: string): AppThunk<Promise<Result<OpsData>>> =>
  async dispatch => {
    const staff = await dispatch(ask<OpsData | undefined>('user', pathTo('bookings/getOpsData', bookingGenId)))
    return withData(staff, (data = {}) => data)
  }

type Booking = Pick<BookingRecord, '_id' | 'genId'>

/** Reloads a booking and returns what `find` reads from it. */
const findInBooking =
  <Found>(
    { _id }: Booking,
    find: (booking: BookingRecord) => Found | undefined,
  ): AppThunk<Promise<Found | undefined>> =>
  async dispatch => {
    const result = await dispatch(ask<BookingRecord | undefined>('user', pathTo('bookings', _id)))
    return result.status === 'success' && result.data ? find(result.data) : undefined
  }

interface Opinion {
  value: string
  checked: boolean
}

interface StaffReport {
  reports: Opinion[]
  complaint: string
}

/** Returns the guest's report about the staff member, or undefined if none has been sent. */
export const reportIn = ({ report = {} }: BookingRecord) => (Object.keys(report).length > 0 ? report : undefined)

/** Sends the guest's report about the staff member. The backend accepts only one report for each booking. */
export const submitReport = (booking: Booking, report: StaffReport) =>
  writeThenLook<unknown>(reportStaff(booking.genId, report), findInBooking(booking, reportIn))

interface ReportReply extends Envelope<unknown> {
  /** Whether the report was refused because the form is incomplete. */
  insufficientData?: boolean
}

/** Sends the report. If the form is incomplete, the failure has the `errorCode` "insufficientData". */
const reportStaff =
  (bookingGenId: string | undefined, report: StaffReport): AppThunk<Promise<Result<unknown>>> =>
  async dispatch => {
    const path = pathTo('bookings/submitReport', bookingGenId)
    const result = await dispatch(askForBody<ReportReply>('user', path, { ...report }, post))
    const isIncomplete = result.status === 'failed' && result.refusal?.insufficientData
    return isIncomplete ? { ...result, errorCode: 'insufficientData' } : result
  }

export const submitReview = (
  bookingGenId: string | undefined,
  review: { reviews: Opinion[]; suggestion: string; rating: number },
) => ask('user', pathTo('bookings/submitReview', bookingGenId), review, post)

/** Sends the guest's answer: whether the inventory was checked together with the staff. */
export const submitInventoryWithStaff = (booking: Booking, answer: { status: 'yes' | 'no' }) =>
  writeThenLook<unknown>(
    ask('user', pathTo('rpm/checkInventoryHK', booking.genId), answer, post),
    findInBooking(booking, ({ rpmInventoryChecked: given }) => (given === 'pending' ? undefined : given)),
  )
