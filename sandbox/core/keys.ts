import environment from '../../environment.json'
import type { User } from '../account/records'
import { findRecord } from './collection'
import type { Fields } from './fields'
import { isSessionKey, sessionOf, userOfAccessToken } from './sessions'

const { API_KEY, GOLANG_API_KEY, RUMORA_GUEST, XENDIT_KEY } = environment
const builtIn: Record<string, string> = { [API_KEY]: 'app', [GOLANG_API_KEY]: 'second', [RUMORA_GUEST.KEY]: 'guest' }

const holderOf = (key: string) => builtIn[key] ?? (isSessionKey(key) ? 'user' : 'unknown')

/** Returns the name of a key's owner for the log, such as "app", "guest" or "user:ayu". */
export function nameOfKey(key: string) {
  const session = sessionOf(key)
  return session ? `user:${session.user}` : holderOf(key)
}

const accepted = {
  app: ['app'],
  user: ['user'],
  userOrApp: ['user', 'app'],
  userOrGuest: ['user', 'guest'],
  /** The second backend has its own key. Calls can also contain the key of the user or the app, as `rumora_key`. */
  second: ['second'],
}

/** Services that check the `authorization` header instead of a key. */
const signIns = {
  /** Expects the user's access token. */
  chat: (authorization: string) => {
    const user = findRecord<User>('users', userOfAccessToken(authorization.replace('Bearer ', '')))
    return user && { user }
  },
  /** Expects basic authentication with the app's public key as the user name, and no password. */
  tokens: (authorization: string) => (authorization === `Basic ${btoa(`${XENDIT_KEY}:`)}` ? {} : undefined),
}

/** Whose key a call must carry. */
export type KeyHolder = keyof typeof accepted | keyof typeof signIns

interface Checked {
  user?: User
  fault?: 'wrong' | 'expired' | 'notSignedIn'
}

/** Returns the user to whom the key of a call belongs, or why the key is refused. */
export function checkKey(wanted: KeyHolder, { key, rumora_key }: Fields, authorization = ''): Checked {
  if (wanted === 'chat' || wanted === 'tokens') return signIns[wanted](authorization) ?? { fault: 'notSignedIn' }
  const holder = holderOf(String(key))
  const session = sessionOf(key)
  const user = session && !session.expired ? findRecord<User>('users', session.user) : undefined
  if (holder === 'user' && !user) return { fault: 'expired' }
  if (!accepted[wanted].includes(holder)) return { fault: 'wrong' }
  return wanted === 'second' && rumora_key !== undefined ? checkKey('userOrApp', { key: rumora_key }) : { user }
}
