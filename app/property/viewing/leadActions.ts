import { ask, writeThenLook } from '@/core/ask'
import { DEFAULT_ERROR_MESSAGE, RUMORA_USER_AGENT } from '@/core/constants'
import type { Day } from '@/core/day'
import { envConfig } from '@/core/environment'
import { kweApi, type Reply } from '@/core/httpClient'
import { listIfAny, type Envelope, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'

import { fetchQnas } from '../record/requests'
import type { ExtendableBooking, Qna } from '../types'

interface Guest {
  email: string
  phone: string
  numberOfGuests: number
}

/** A question to the staff whether a room is free. */
export interface AvailabilityEnquiry extends Guest {
  genId: string
  hotelName: string
  roomName: string
  formattedCheckInDate: Day
  formattedCheckOutDate: Day
  /** The page of the property, with the stay. */
  url: string
}

/** A request to see a home for rent, a building or a home for sale. */
export interface ViewingRequest extends Guest {
  name: string
  /** In months. */
  duration?: number
  formattedCheckInDate?: Day
  hotel?: string
  hotelRoom?: string
  url?: string
  building?: string
  isLeadsPfs?: boolean
  captchaToken?: string
}

const sender = { key: envConfig.API_KEY, source: RUMORA_USER_AGENT }

type LeadReply = Reply<Partial<Envelope<unknown>>>

/** Some of these calls have replies without an envelope. */
const isSent = ({ ok, data }: LeadReply) => ok && (data?.status ?? 'success') === 'success'

export const checkAvailRoom =
  (form: AvailabilityEnquiry): AppThunk<Promise<Result<null>>> =>
  async () => {
    const reply: LeadReply = await kweApi.post('hotels/checkAvailability', { ...form, ...sender })
    if (isSent(reply)) return { status: 'success', data: null }
    return { status: 'failed', reason: reply.data?.reason || DEFAULT_ERROR_MESSAGE }
  }

/** Without a `status` there was no answer. */
type ViewingResult = { status: 200 } | { status: 'failed'; reason?: string } | { status?: undefined }

export const requestViewing =
  (form: ViewingRequest): AppThunk<Promise<ViewingResult>> =>
  async () => {
    const reply: LeadReply = await kweApi.post('yearlyLeads', { ...form, ...sender })
    if (isSent(reply)) return { status: 200 }
    return reply.status ? { status: 'failed', reason: reply.data?.reason } : {}
  }

/** Asks about the property on the page, and loads its questions anew. */
export const askQuestion =
  ({ text }: { text: string }): AppThunk<Promise<Result<null>>> =>
  async (dispatch, getState) => {
    const { accommodationReducer, userReducer } = getState()
    const { _id: propertyId } = accommodationReducer.accommodationData ?? {}
    if (!propertyId) return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }

    // Other guests may ask the same question at any time.
    const isOwn = (qna: Qna) => qna.text.trim() === text.trim() && qna.user?.name === userReducer.userData?.name
    const count = () => getState().accommodationReducer.qnas.filter(isOwn).length
    const before = count()
    const result = await dispatch(
      writeThenLook<null>(ask('user', 'qnas', { propertyId, text }, { method: 'post' }), async () => {
        await dispatch(fetchQnas())
        return count() > before ? null : undefined
      }),
    )
    if (result.status === 'success') {
      if (count() === before) void dispatch(fetchQnas())
      return result
    }
    // The form has a text of its own for "".
    return { ...result, reason: result.reason === DEFAULT_ERROR_MESSAGE ? '' : result.reason }
  }

/** The user's bookings here that the stay could extend, with the day on which the last of them ends. */
export const getBookingForExtend =
  (): AppThunk<Promise<Result<ExtendableBooking[]> & { latestCheckOutDate?: Day }>> => async (_, getState) => {
    const { userReducer, accommodationReducer, searchReducer } = getState()
    const { userData } = userReducer
    const propertyId = accommodationReducer.accommodationData?._id
    if (!userData || !propertyId) return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }

    const { checkInDate: checkinDate, nights } = searchReducer.search
    const query = { key: userData.key, propertyId, checkinDate, nights, parentBookingId: '' }
    const result = listIfAny<ExtendableBooking>(
      await kweApi.get('hotels/getBookingForExtend', query),
      ({ _id, formattedCheckoutDate }) => Boolean(_id && formattedCheckoutDate),
    )
    if (result.status === 'failed') return result
    const [latestCheckOutDate] = result.data
      .map(booking => String(booking.formattedCheckoutDate))
      .sort()
      .reverse()
    return { ...result, latestCheckOutDate }
  }
