import { DEFAULT_ERROR_MESSAGE } from '../constants'
import { envConfig } from '../environment'
import { segmentOf } from '../links/address'
import type { AppThunk } from '../state/redux'
import type { RootState } from '../state/rootState'
import { i18n } from '../texts/i18n'
import { golangApi, kweApi, type RequestConfig } from './httpClient'
import { withData, type Envelope, type Result } from './result'

/**
 * Whose key a call carries: only that of the signed-in user; the user's or else the app's; the user's or else that of
 * the account that all guests share; always the app's; or none.
 */
type Caller = 'user' | 'anybody' | 'guest' | 'app' | 'nobody'

/** The `errorCode` of a call that got no answer. */
export const NO_ANSWER = 'noAnswer'

/** Whether a call got no answer, so that it may have taken effect or not. */
export const isLost = (result: Result<unknown>) => result.status === 'failed' && result.errorCode === NO_ANSWER

/** The `errorCode` of a call that is only for users and was not made, as nobody is signed in. */
export const NO_USER = 'noUser'

/** The `errorCode` of a call that was refused because the user's session has run out. */
export const SESSION_OVER = 'sessionOver'

interface Options extends RequestConfig {
  /** For calls that change something; their values are sent as JSON. */
  method?: 'post' | 'put'
  /** The backend for homes to buy. */
  backend?: 'second'
  /** For calls whose replies can lack a status, or be empty. Such a reply counts as a success. */
  canLackStatus?: boolean
}

/** The result of a call. After a refusal, `refusal` is the whole reply. */
export type Answer<Body> = Result<Body> & { refusal?: Partial<Body> }

let findUserKey: (state: RootState) => string | undefined = () => undefined

/** Sets the function that finds the key of the signed-in user in the store. */
export const identifyUserBy = (find: typeof findUserKey) => void (findUserKey = find)

/**
 * Asks a backend, and gives what stands in `data` of its answer.
 *
 *     const result = await dispatch(ask<PointHistory[]>('user', 'users/rewardPoints', { userId }, { signal }))
 */
export const ask =
  <Data>(...call: Parameters<typeof askForReply>): AppThunk<Promise<Result<Data>>> =>
  async dispatch =>
    withData(await dispatch(askForReply<Envelope<Data>>(...call)), ({ data }) => data)

/**
 * Asks a backend like `ask`, and gives its whole answer, for those with more members than `data`. Without a path,
 * because an id is missing, no request is made.
 */
export const askForReply =
  <Body extends Partial<Envelope<unknown>>>(
    caller: Caller,
    path: string | undefined,
    values: Record<string, unknown> = {},
    { method, backend, canLackStatus, ...config }: Options = {},
  ): AppThunk<Promise<Answer<Body>>> =>
  async (_, getState) => {
    const userKey = findUserKey(getState())
    if (caller === 'user' && !userKey)
      return { status: 'failed', reason: i18n.t('alert.userNotLogin'), errorCode: NO_USER }
    if (!path) return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE }

    const client = backend === 'second' ? golangApi : kweApi
    const sent = { ...keysOf(caller, backend, userKey), ...values }
    const reply = await (method ? client[method]<Body>(path, sent, config) : client.get<Body>(path, sent, config))
    const data = canLackStatus && reply.ok ? ({ status: 'success', ...reply.data } as Body) : reply.data
    if (!data) return { status: 'failed', reason: DEFAULT_ERROR_MESSAGE, errorCode: NO_ANSWER }

    if (isSuccess(data)) return { status: 'success', data }
    const errorCode = reply.headers?.get('keyexpired') === '1' ? SESSION_OVER : data.errorCode
    return { status: 'failed', reason: data.reason || DEFAULT_ERROR_MESSAGE, errorCode, refusal: data }
  }

/** A reply only counts as a success when it says so. */
const isSuccess = ({ status, code, success, errorCode }: Partial<Envelope<unknown>>) =>
  !errorCode && (status === undefined ? code === 200 || success === true : status === 'success')

/** The second backend takes its own key and, beside it, the one that the main backend would get. */
function keysOf(caller: Caller, backend: Options['backend'], userKey?: string) {
  if (caller === 'nobody') return {}
  const key = (caller !== 'app' && userKey) || (caller === 'guest' ? envConfig.RUMORA_GUEST.KEY : envConfig.API_KEY)
  if (!backend) return { key }
  return { key: envConfig.GOLANG_API_KEY, ...(caller !== 'app' && { rumora_key: key }) }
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
