import { ask, pathTo, writeThenLook } from '@/core/http/ask'
import { cleanLists, isAny, requireData, withData, type Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'

import type { CheckinDetail } from '../types'

export const requestCheckinDetail =
  (bookingGenId?: string): AppThunk<Promise<Result<CheckinDetail>>> =>
  async dispatch =>
    withData(
      requireData(
        await dispatch(ask<CheckinDetail | undefined>('user', pathTo('rpm/getForDepositPayment', bookingGenId))),
      ),
      detail => cleanLists(detail, { deposits: isAny }),
    )

/** The timeout for uploading a photo over a mobile network, in milliseconds. */
const PHOTO_TIMEOUT = 120_000

interface CheckInGuest {
  bookingGenId: string
  /** "HH:mm" */
  rpmCheckinTime?: string
  rpmCheckoutTime?: string
  /** The photo of the identity card, encoded in Base64. */
  idPhoto?: string
}

/**
 * Saves a time or the photo for the check-in. If the response is lost, the photo counts as saved once its URL differs
 * from `previousPhoto`.
 */
export const updateCheckinDetail = ({ bookingGenId, ...info }: CheckInGuest, previousPhoto?: string) => {
  const { rpmCheckinTime, rpmCheckoutTime, idPhoto } = info
  return changeCheckIn('rpm/insertGuestInfo', bookingGenId, info, ({ booking, guest }) => {
    const photo = guest?.image?.c_largeUrl
    if (idPhoto !== undefined) return photo !== undefined && photo !== previousPhoto
    return rpmCheckinTime === undefined
      ? booking?.rpmCheckoutTime === rpmCheckoutTime
      : booking?.rpmCheckinTime === rpmCheckinTime
  })
}

export const requestCheckIn = (bookingGenId: string) =>
  changeCheckIn('rpm/checkin', bookingGenId, {}, ({ booking }) => [2, 5].includes(booking?.rpmCheckinStatus ?? 0))

const changeCheckIn = (
  place: string,
  bookingGenId: string,
  info: Omit<CheckInGuest, 'bookingGenId'>,
  isDone: (detail: CheckinDetail) => boolean,
) =>
  writeThenLook<unknown>(
    ask(
      'app',
      pathTo(place, bookingGenId),
      { ...info },
      { method: 'post', limit: info.idPhoto ? PHOTO_TIMEOUT : undefined },
    ),
    async dispatch => {
      const result = await dispatch(requestCheckinDetail(bookingGenId))
      return result.status === 'success' && isDone(result.data) ? result.data : undefined
    },
  )
