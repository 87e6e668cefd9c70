import { kweApi } from '@/core/httpClient'
import { resultOf, type Envelope, type Result } from '@/core/result'
import type { AppThunk } from '@/core/state/redux'

import { requestCheckinDetail } from '../lookUps'
import { callFor, pathTo } from '../requests'
import type { CheckinDetail } from '../types'

/** Milliseconds that a photo may take on a phone network. */
const PHOTO_LIMIT = 120_000

interface GuestInfo {
  bookingGenId: string
  /** "HH:mm" */
  rpmCheckinTime?: string
  rpmCheckoutTime?: string
  /** The photo of the identity card in Base64. */
  idPhoto?: string
}

/**
 * Saves one thing for the check-in: a time or the photo. `shownPhoto` is the address of the one before, by which a new
 * one is known when no answer comes.
 */
export const updateCheckinDetail =
  ({ bookingGenId, ...info }: GuestInfo, shownPhoto?: string): AppThunk<Promise<Result<unknown>>> =>
  dispatch => {
    const { rpmCheckinTime, rpmCheckoutTime, idPhoto } = info
    const isSaved = ({ booking, guest }: CheckinDetail) => {
      const photo = guest?.image?.c_largeUrl
      if (idPhoto !== undefined) return photo !== undefined && photo !== shownPhoto
      return rpmCheckinTime === undefined
        ? booking?.rpmCheckoutTime === rpmCheckoutTime
        : booking?.rpmCheckinTime === rpmCheckinTime
    }
    return dispatch(change('rpm/insertGuestInfo', bookingGenId, info, isSaved))
  }

export const requestCheckIn =
  (bookingGenId: string): AppThunk<Promise<Result<unknown>>> =>
  dispatch =>
    dispatch(change('rpm/checkin', bookingGenId, {}, ({ booking }) => [2, 5].includes(booking?.rpmCheckinStatus ?? 0)))

/** What nobody has answered may have been done all the same: then the record says whether it was. */
const change =
  (
    place: string,
    code: string,
    body: object,
    isDone: (detail: CheckinDetail) => boolean,
  ): AppThunk<Promise<Result<unknown>>> =>
  async dispatch => {
    const limit = 'idPhoto' in body ? PHOTO_LIMIT : undefined
    const reply = await dispatch(
      callFor('app', pathTo(place, code), (path, key) =>
        kweApi.post<Envelope<unknown>>(path, { key, ...body }, { limit }),
      ),
    )
    if (reply.data) return resultOf(reply)
    const present = await dispatch(requestCheckinDetail(code))
    return present.success && isDone(present.data) ? { status: 'success', data: undefined } : resultOf(reply)
  }
