import { segmentOf } from '@/core/address'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { envConfig } from '@/core/environment'
import type { Reply } from '@/core/httpClient'
import type { Envelope, Result } from '@/core/result'
import type { Load } from '@/core/state/load'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { firebase } from '@/platform/firebase'

/** An answer without what it should bring. */
export const unreadable = { status: 'failed', reason: DEFAULT_ERROR_MESSAGE } as const

/** "bookings/7"; nothing without an id that a path can have. */
export function pathTo(place: string, id?: string | number): string | undefined {
  const segment = segmentOf(id)
  return segment && `${place}/${segment}`
}

/**
 * Makes a call about a stay with the key of its guest, or with the app's own. Where nobody is signed in or the path lacks
 * its id, it is refused without being sent.
 */
export const callFor =
  <Body extends object>(
    signer: 'user' | 'app',
    path: string | undefined,
    make: (path: string, key: string) => Promise<Reply<Body>>,
  ): AppThunk<Promise<Reply<Body>>> =>
  async (_, getState) => {
    const { userData } = getState().userReducer
    if (userData && path) return make(path, signer === 'app' ? envConfig.API_KEY : userData.key)
    const refusal: Partial<Envelope<unknown>> = {
      status: 'failed',
      reason: userData ? undefined : i18n.t('alert.userNotLogin'),
    }
    return { ok: false, data: refusal as Body }
  }

/**
 * Makes a call whose course the slice follows, keeping a part of what it brings. Unlike the answers to a load, each one
 * counts, however many there are.
 */
export const followed =
  <Data, Kept extends object = object>(
    load: Pick<Load<Kept, string, string>, 'start' | 'success' | 'failure'>,
    call: AppThunk<Promise<Result<Data>>>,
    keep: (data: Data) => Partial<Kept> = () => ({}),
  ): AppThunk<Promise<Result<Data>>> =>
  async (dispatch, getState) => {
    // What ends after a sign-out leaves nothing to the next user.
    const userId = getState().userReducer.userData?._id ?? ''
    dispatch(load.start(userId))
    const result = await dispatch(call).catch((fault: unknown): Result<Data> => {
      // An answer that nobody could read ends like a refused one.
      firebase.crashlytics().setAttribute('load', `${load.start().type}: ${String(fault)}`)
      return unreadable
    })
    dispatch(result.status === 'success' ? load.success(keep(result.data), userId) : load.failure(undefined, userId))
    return result
  }
