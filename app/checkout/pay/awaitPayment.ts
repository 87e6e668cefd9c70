import type { Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import { OFFER_OVER, requestCheckBooking } from '@/stays/actions'
import type { Bid } from '@/stays/shared/bid'

interface PollOptions {
  /** Returns false when the result is no longer needed, which ends the requests. */
  isWanted: () => boolean
  /** Milliseconds between a response and the next request. */
  interval?: number
  maxRequests?: number
}

/**
 * Repeats a request until it returns a result. Returns undefined after `maxRequests`, or if `isWanted` returns false.
 */
export async function poll<Data>(
  request: () => Promise<Data | undefined>,
  { isWanted, interval = 5000, maxRequests = Infinity }: PollOptions,
): Promise<Data | undefined> {
  for (let left = maxRequests; left > 0 && isWanted(); left--) {
    const result = await request()
    if (result && isWanted()) return result
    if (left > 1) await new Promise(resolve => setTimeout(resolve, interval))
  }
  return undefined
}

/** Checks repeatedly whether a bid is paid. Returns a success once it is paid, or a failure once it has expired. */
export const awaitPayment =
  (bidGenId: string, options: PollOptions): AppThunk<Promise<Result<Bid> | undefined>> =>
  dispatch =>
    poll(async () => {
      const result = await dispatch(requestCheckBooking(bidGenId))
      return result.status === 'success' || result.errorCode === OFFER_OVER ? result : undefined
    }, options)
