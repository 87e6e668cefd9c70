import type { AppThunk } from '@/core/state/redux'
import { wait } from '@/core/time/wait'

import { requestCheckBooking, type OrderStanding } from '../order/standing'

interface PollOptions {
  /** Returns false when the result is no longer needed, which ends the requests. */
  isWanted: () => boolean
  /** Milliseconds between a response and the next request. */
  interval?: number
  /** The factor by which each interval is longer than the one before. */
  growth?: number
  maxRequests?: number
}

/**
 * Repeats a request until it returns a result. Returns undefined after `maxRequests`, or if `isWanted` returns false.
 */
export async function poll<Data>(
  request: () => Promise<Data | undefined>,
  { isWanted, interval = 5000, growth = 1, maxRequests = Infinity }: PollOptions,
): Promise<Data | undefined> {
  let pause = interval
  for (let left = maxRequests; left > 0 && isWanted(); left--) {
    const result = await request()
    if (result && isWanted()) return result
    if (left > 1) await wait(pause)
    pause *= growth
  }
  return undefined
}

export type PaymentEnd = Extract<OrderStanding, { at: 'paid' | 'over' }>

/** Checks repeatedly whether a bid is paid, until it is paid or over. */
export const awaitPayment =
  (bidGenId: string, options: PollOptions): AppThunk<Promise<PaymentEnd | undefined>> =>
  dispatch =>
    poll(async () => {
      const order = await dispatch(requestCheckBooking(bidGenId))
      return order.at === 'paid' || order.at === 'over' ? order : undefined
    }, options)
