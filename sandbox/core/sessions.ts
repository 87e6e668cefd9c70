import { randomBytes } from 'node:crypto'

import environment from '../../environment.json'
import { collection, findRecord } from './collection'
import type { Members } from './members'

/** What the core knows of a user; the account's records hold the rest. */
export interface Person {
  _id: string
  genId: string
}

interface Session {
  key: string
  /** The user's code. */
  user: string
  expired: boolean
  pushTokens: string[]
}

const sessions = collection<Session>('sessions', () => [], 'key')

/** Marks the keys of users, so that one from before a restart still counts as theirs. */
const PREFIX = 'session-'

export function startSession(user: string): Session {
  const session = { key: PREFIX + randomBytes(16).toString('hex'), user, expired: false, pushTokens: [] }
  sessions.push(session)
  return session
}

/** From now on the user's keys answer that they have expired. */
export const endSessions = (user: string) =>
  sessions.filter(session => session.user === user).forEach(session => (session.expired = true))

const { API_KEY, GOLANG_API_KEY, RUMORA_GUEST } = environment
const builtIn: Record<string, string> = { [API_KEY]: 'app', [GOLANG_API_KEY]: 'second', [RUMORA_GUEST.KEY]: 'guest' }

const holderOf = (key: string) => builtIn[key] ?? (key.startsWith(PREFIX) ? 'user' : 'nobody')

/** A key as the log of calls shows it: "app", "guest", "user:ayu". */
export function nameOfKey(key: string) {
  const session = sessions.find(session => session.key === key)
  return session ? `user:${session.user}` : holderOf(key)
}

const accepted = {
  app: ['app'],
  user: ['user'],
  userOrApp: ['user', 'app'],
  userOrGuest: ['user', 'guest'],
  /** The second backend's own; beside it the user's or the app's travels as `rumora_key`. */
  second: ['second'],
}

/** Whose key a call must carry. */
export type KeyHolder = keyof typeof accepted

/** Who calls, or why the call is refused. */
export function checkKey(
  wanted: KeyHolder,
  { key, rumora_key }: Members,
): { user?: Person; fault?: 'wrong' | 'expired' } {
  const holder = holderOf(String(key))
  const session = sessions.find(session => session.key === key && !session.expired)
  const user = session && findRecord<Person>('users', session.user)
  if (holder === 'user' && !user) return { fault: 'expired' }
  if (!accepted[wanted].includes(holder)) return { fault: 'wrong' }
  return wanted === 'second' && rumora_key !== undefined ? checkKey('userOrApp', { key: rumora_key }) : { user }
}
