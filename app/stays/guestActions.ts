import { ask, pathTo, writeThenLook } from '@/core/ask'
import { kweApi } from '@/core/httpClient'
import { readList, resultOf, withData, type Envelope, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'
import { device } from '@/platform/device'

import { requestActiveBooking } from './list/listActions'
import type { BookingBill, BookingRecord, OpsData } from './types'

const post = { method: 'post' } as const

/** The staff member of a stay; an empty record when there is none. */
export const requestOpsData =
  (bookingGenId: string): AppThunk<Promise<Result<OpsData>>> =>
  async dispatch => {
    const staff = await dispatch(ask<OpsData | undefined>('user', pathTo('bookings/getOpsData', bookingGenId)))
    return withData(staff, (data = {}) => data)
  }

export const requestUtilitiesAndBillsData =
  (bookingId: string): AppThunk<Promise<Result<BookingBill[]>>> =>
  async dispatch =>
    readList(await dispatch(ask<BookingBill[] | undefined>('user', pathTo('bookings/bookingBill', bookingId))))

/** Requests a new door code, which is part of the booking when it is loaded again. */
export const requestNewDoorCode = (id: string) => ask('app', pathTo('rpm/resendKeyCode', id))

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

/** Sets the bank account that receives the deposit. It can be sent twice without harm, and no record shows it. */
export function setRefundAccountDepositByBookingId(choice: { bookingId: string; accountId: string }) {
  const say = ask<unknown>('user', 'users/bankAccount/setBankToBooking', choice, post)
  return writeThenLook<unknown>(say, async dispatch => {
    const { status } = await dispatch(say)
    return status === 'success' ? status : undefined
  })
}

/** Adds a booking that was made elsewhere, which can be done once. */
export const addBooking = (credentials: { bookingGenId: string; bookingToken: string }) =>
  writeThenLook<unknown>(
    async dispatch => {
      const uniqueId = await device.getUniqueId()
      return dispatch(ask('user', 'bookings/addBooking', { ...credentials, uniqueId }, post))
    },
    async dispatch => {
      const bookings = await dispatch(requestActiveBooking())
      return bookings.find(item => item.type !== 'cicilan' && item.booking?.genId === credentials.bookingGenId)
    },
  )
