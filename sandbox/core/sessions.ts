import { randomBytes } from 'node:crypto'

import type { User } from '../account/records'
import { collection } from './collection'
import { event } from './events'
import { idOf } from './id'
import { codeIn, record } from './schema'

interface Session {
  key: string
  /** The `genId` of the user. */
  user: string
  expired: boolean
  pushTokens: string[]
}

const sessions = collection<Session>('sessions', () => [], 'key')

/** All session keys begin with this text, so the sandbox still recognises old keys after a restart. */
const PREFIX = 'session-'

export const isSessionKey = (key: string) => key.startsWith(PREFIX)

export function startSession(user: string): Session {
  const session = { key: PREFIX + randomBytes(16).toString('hex'), user, expired: false, pushTokens: [] }
  sessions.push(session)
  return session
}

export const sessionOf = (key: unknown) => sessions.find(session => session.key === key)

/** Returns the `genId` of the user who has signed in last, and not signed out. */
export const latestUser = () => sessions.filter(({ expired }) => !expired).at(-1)?.user

/** Ends a session. After that, calls with the session's key are refused. */
export function endSession(key: string) {
  const session = sessionOf(key)
  if (session) session.expired = true
}

/** Ends the user's sessions on all devices. */
export const endSessions = (user: string) =>
  sessions.filter(session => session.user === user).forEach(({ key }) => endSession(key))

event('session.expire', record({ user: codeIn<User>('users') }), ({ user }) => endSessions(user.genId))

/** Links a push token to a session, so that the session's user gets the push messages of that device. */
export function addPushToken(key: string, token: string) {
  sessions.forEach(session => (session.pushTokens = session.pushTokens.filter(known => known !== token)))
  sessionOf(key)?.pushTokens.push(token)
}

/** Returns the token with which a user signs in to the chat and to voice calls. It stays valid after a restart. */
export const accessToken = (user: string) => idOf('access tokens', user) + user

/** Returns the `genId` of the user with this access token, or "" for an invalid token. */
export function userOfAccessToken(token: string): string {
  const user = token.slice(24)
  return token === accessToken(user) ? user : ''
}

/** Returns the `genId` of the user with this access token or push token. */
export const userOfToken = (token: string): string | undefined =>
  userOfAccessToken(token) || sessions.find(({ pushTokens, expired }) => !expired && pushTokens.includes(token))?.user
