import { kweApi } from '@/core/httpClient'
import { listIfAny, resultOf, withData, type Envelope, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'
import { device } from '@/platform/device'

import { requestActiveBooking } from './list/listActions'
import { opsLoad } from './loads'
import { callFor, followed, pathTo } from './requests'
import { getBookingDetail } from './selectors'
import type { BookingBill, OpsData } from './types'

type Done = AppThunk<Promise<Result<unknown>>>

/** Sends something with the user's key. */
const post =
  (path: string | undefined, body: object): Done =>
  async dispatch =>
    resultOf(
      await dispatch(callFor('user', path, (path, key) => kweApi.post<Envelope<unknown>>(path, { key, ...body }))),
    )

/** The same for the open booking. */
const postForOpen =
  (place: string, body: object): Done =>
  (dispatch, getState) =>
    dispatch(post(pathTo(place, getBookingDetail(getState())?.bookingGenId), body))

/** Who looks after a stay; an empty record when nobody does. */
export const requestOpsData = (bookingGenId: string): AppThunk<Promise<Result<OpsData>>> =>
  followed(opsLoad, async dispatch => {
    const reply = await dispatch(
      callFor('user', pathTo('bookings/getOpsData', bookingGenId), (path, key) =>
        kweApi.get<Envelope<OpsData | undefined>>(path, { key }),
      ),
    )
    return withData(resultOf(reply), (staff = {}) => staff)
  })

export const requestUtilitiesAndBillsData =
  (bookingId: string): AppThunk<Promise<Result<BookingBill[]>>> =>
  async dispatch =>
    listIfAny(
      await dispatch(
        callFor('user', pathTo('bookings/bookingBill', bookingId), (path, key) => kweApi.get<object>(path, { key })),
      ),
    )

/** Gives the door of a stay another code, which the next load of the booking brings. */
export const requestNewDoorCode =
  (id: string): Done =>
  async dispatch =>
    resultOf(
      await dispatch(
        callFor('app', pathTo('rpm/resendKeyCode', id), (path, key) => kweApi.get<Envelope<unknown>>(path, { key })),
      ),
    )

interface Opinion {
  value: string
  checked: boolean
}

/** What the guest says about the housekeeper. "insufficientData" is the code of a report that says too little. */
export const submitReport =
  (report: { reports: Opinion[]; complaint: string }): Done =>
  async (dispatch, getState) => {
    const path = pathTo('bookings/submitReport', getBookingDetail(getState())?.bookingGenId)
    const reply = await dispatch(
      callFor('user', path, (path, key) =>
        kweApi.post<Envelope<unknown> & { insufficientData?: boolean }>(path, { key, ...report }),
      ),
    )
    const result = resultOf(reply)
    return result.status === 'failed' && reply.data?.insufficientData
      ? { ...result, errorCode: 'insufficientData' }
      : result
  }

export const submitReview = (review: { reviews: Opinion[]; suggestion: string; rating: number }) =>
  postForOpen('bookings/submitReview', review)

/** Whether the staff went through the inventory with the guest. */
export const submitInventoryWithStaff = (answer: { status: 'yes' | 'no' }) =>
  postForOpen('rpm/checkInventoryHK', answer)

/** Where a deposit goes back to: one of the user's own accounts. */
export const setRefundAccountDepositByBookingId = (choice: { bookingId: string; accountId: string }) =>
  post('users/bankAccount/setBankToBooking', choice)

export const editBookingTime = ({ orderId, ...times }: { orderId: string; [time: string]: string }) =>
  post(pathTo('bookings/editBookingTime', orderId), { orderId, ...times })

/** Adds a booking that was made elsewhere. A lost answer is sought in the list, for nobody can add one twice. */
export const addBooking =
  (credentials: { bookingGenId: string; bookingToken: string }): Done =>
  async dispatch => {
    const uniqueId = await device.getUniqueId()
    const reply = await dispatch(
      callFor('user', 'bookings/addBooking', (path, key) =>
        kweApi.post<Envelope<unknown>>(path, { key, ...credentials, uniqueId }),
      ),
    )
    if (reply.data) return resultOf(reply)
    const bookings = await dispatch(requestActiveBooking())
    const isThere = bookings.some(item => item.type !== 'cicilan' && item.booking?.genId === credentials.bookingGenId)
    return isThere ? { status: 'success', data: undefined } : resultOf(reply)
  }
