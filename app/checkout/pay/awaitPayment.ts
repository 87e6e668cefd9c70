import type { Result } from '@/core/http/result'
import type { AppThunk } from '@/core/state/redux'
import { OFFER_OVER, requestCheckBooking } from '@/stays/actions'
import type { Bid } from '@/stays/shared/bid'

interface Wait {
  /** Whether the result is still wanted. */
  isWanted: () => boolean
  /** Milliseconds between an answer and the next request. */
  pause?: number
  /** The largest number of requests. */
  questions?: number
}

/** Repeats a request until its answer ends the wait. Returns nothing when the result is no longer wanted. */
export async function askUntilEnd<Answer>(
  ask: () => Promise<Answer | undefined>,
  { isWanted, pause = 5000, questions = Infinity }: Wait,
): Promise<Answer | undefined> {
  for (let left = questions; left > 0 && isWanted(); left--) {
    const answer = await ask()
    if (answer && isWanted()) return answer
    if (left > 1) await new Promise(resolve => setTimeout(resolve, pause))
  }
  return undefined
}

/** Waits until a bid is paid. Fails when the bid has expired. */
export const awaitPayment =
  (bidGenId: string, wait: Wait): AppThunk<Promise<Result<Bid> | undefined>> =>
  dispatch =>
    askUntilEnd(async () => {
      const result = await dispatch(requestCheckBooking(bidGenId))
      return result.status === 'success' || result.errorCode === OFFER_OVER ? result : undefined
    }, wait)
