import { DEFAULT_ERROR_MESSAGE, RUMORA_USER_AGENT } from '@/core/constants'
import { ask, writeThenLook } from '@/core/http/ask'
import { readList, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import type { Day } from '@/core/time/day'

import { fetchQnas } from '../record/requests'
import type { ExtendableBooking, Qna } from '../types'

interface Guest {
  email: string
  phone: string
  numberOfGuests: number
}

/** A request to the staff to check whether a room is free. */
export interface AvailabilityEnquiry extends Guest {
  genId: string
  hotelName: string
  roomName: string
  formattedCheckInDate: Day
  formattedCheckOutDate: Day
  /** The URL of the home's page, with the stay. */
  url: string
}

/** A request to view a home to rent, a building or a home for sale. */
export interface ViewingRequest extends Guest {
  name: string
  /** The length of the stay in months. */
  duration?: number
  formattedCheckInDate?: Day
  hotel?: string
  hotelRoom?: string
  url?: string
  building?: string
  isLeadsPfs?: boolean
  captchaToken?: string
}

/** Sends a form that the staff will answer later. */
const sendForm = (path: string, form: Guest) =>
  ask('app', path, { ...form, source: RUMORA_USER_AGENT }, { method: 'post', canLackStatus: true })

export const checkAvailRoom = (form: AvailabilityEnquiry) => sendForm('hotels/checkAvailability', form)

export const requestViewing = (form: ViewingRequest) => sendForm('yearlyLeads', form)

/** Sends a question about the selected home, and reloads the list of its questions. */
export const askQuestion =
  ({ text }: { text: string }): AppThunk<Promise<Result<null>>> =>
  async (dispatch, getState) => {
    const { accommodationReducer, userReducer } = getState()
    const { accommodationData, qnas, qnasError } = accommodationReducer
    const propertyId = accommodationData?._id
    if (!propertyId) return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }

    // Another guest may have asked the same question, so the name has to match too.
    const isOwn = (qna: Qna) => qna.text.trim() === text.trim() && qna.user?.name === userReducer.userData?.name
    const count = () => getState().accommodationReducer.qnas.filter(isOwn).length
    const before = count()
    // If the earlier questions failed to load, the new question cannot be told apart from them.
    const isListMissing = qnas.length === 0 && qnasError !== null
    const result = await dispatch(
      writeThenLook<null>(ask('user', 'qnas', { propertyId, text }, { method: 'post' }), async () => {
        await dispatch(fetchQnas())
        return count() > before && !isListMissing ? null : undefined
      }),
    )
    if (result.status === 'success') {
      if (count() === before) void dispatch(fetchQnas())
      return result
    }
    // If the reason is empty, the form shows its own message.
    return { ...result, reason: result.reason === DEFAULT_ERROR_MESSAGE ? '' : result.reason }
  }

/** Loads the user's bookings of the selected home that the searched stay could extend. */
export const getBookingForExtend = (): AppThunk<Promise<Result<ExtendableBooking[]>>> => async (dispatch, getState) => {
  const { accommodationReducer, searchReducer } = getState()
  const { checkInDate: checkinDate, nights } = searchReducer.search
  const propertyId = accommodationReducer.accommodationData?._id
  const path = propertyId && 'hotels/getBookingForExtend'
  const query = { propertyId, checkinDate, nights, parentBookingId: '' }
  const bookings = await dispatch(ask<ExtendableBooking[]>('user', path, query))
  return readList(bookings, ({ _id, formattedCheckoutDate }) => Boolean(_id && formattedCheckoutDate))
}
