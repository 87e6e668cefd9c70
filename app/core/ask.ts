import { segmentOf } from './address'
import { DEFAULT_ERROR_MESSAGE } from './constants'
import { envConfig } from './environment'
import { golangApi, kweApi, type Reply } from './httpClient'
import { resultOf, withData, type Envelope, type Result } from './result'
import type { AppThunk } from './state/redux'
import type { RootState } from './state/rootState'
import { i18n } from './texts/i18n'

/** Whose key a call carries: only that of the signed-in user, the user's or else the app's, or always the app's. */
type Caller = 'user' | 'anybody' | 'app'

/** The `errorCode` of a call that got no answer: nobody can say whether it has taken effect. */
export const NO_ANSWER = 'noAnswer'

/** The `errorCode` of a call that is only for users and was not made, as nobody is signed in. */
export const NO_USER = 'noUser'

interface Options<Body> {
  /** For calls that change something; their values are sent as JSON. */
  method?: 'post' | 'put'
  signal?: AbortSignal
  /** In milliseconds, where the usual 20 s are too short. */
  limit?: number
  /** The backend for homes for sale. It has a key of its own, and gets that of the user or the app as `rumora_key`. */
  backend?: 'second'
  /** Recognises a success where replies can lack a `status`. It only sees those with an HTTP status of 200 to 299. */
  isSuccess?: (reply: Partial<Body>) => boolean
}

let findUserKey: (state: RootState) => string | undefined = () => undefined

/** Sets the function that finds the key of the signed-in user in the store. */
export const identifyUserBy = (find: typeof findUserKey) => void (findUserKey = find)

/**
 * Asks a backend, and gives what stands in `data` of its answer.
 *
 *     const result = await dispatch(ask<PointHistory[]>('user', 'users/rewardPoints', { userId }, { signal }))
 */
export const ask =
  <Data>(...call: Parameters<typeof askForReply<Envelope<Data>>>): AppThunk<Promise<Result<Data>>> =>
  async dispatch =>
    withData(await dispatch(askForReply<Envelope<Data>>(...call)), ({ data }) => data)

/**
 * The same for replies that have more members than `data`. Without a path, because an id is missing, no request is
 * made.
 */
export const askForReply =
  <Body extends Partial<Envelope<unknown>>>(
    caller: Caller,
    path: string | undefined,
    values: Record<string, unknown> = {},
    { method, backend, isSuccess, ...config }: Options<Body> = {},
  ): AppThunk<Promise<Result<Body>>> =>
  async (_, getState) => {
    const userKey = findUserKey(getState())
    if (caller === 'user' && !userKey)
      return { status: 'failed', reason: i18n.t('alert.userNotLogin'), errorCode: NO_USER }
    if (!path) return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }

    const key = (caller !== 'app' && userKey) || envConfig.API_KEY
    const secondKeys = { key: envConfig.GOLANG_API_KEY, ...(caller !== 'app' && { rumora_key: key }) }
    const client = backend ? golangApi : kweApi
    const sent = { ...(backend ? secondKeys : { key }), ...values }
    const reply = await (method ? client[method]<Body>(path, sent, config) : client.get<Body>(path, sent, config))
    if (reply.ok && isSuccess?.(reply.data ?? {})) return { status: 'success', data: reply.data ?? ({} as Body) }
    const result = resultOf(reply as Reply<Envelope<unknown>>)
    if (!reply.data) return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE, errorCode: NO_ANSWER }
    return result.status === 'success' ? { status: 'success', data: reply.data } : result
  }

/** "bookings/7"; undefined when the id is missing or invalid. */
export function pathTo(place: string, id?: string | number | null): string | undefined {
  const segment = segmentOf(id)
  return segment && `${place}/${segment}`
}

/**
 * For calls that must not take effect twice. An answer can be lost, and browsers repeat a call whose connection breaks,
 * so that the backend refuses the second one. After a failure `look` therefore checks what is true. It returns nothing
 * when nothing has changed, and only then the failure counts.
 */
export const writeThenLook =
  <Data>(
    write: AppThunk<Promise<Result<Data>>>,
    look: AppThunk<Promise<Data | undefined>>,
  ): AppThunk<Promise<Result<Data>>> =>
  async dispatch => {
    const result = await dispatch(write)
    if (result.status === 'success' || result.errorCode === NO_USER) return result
    const data = await dispatch(look)
    return data === undefined ? result : { status: 'success', data }
  }
