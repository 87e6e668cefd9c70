import type { User } from '../account/records'
import { collection } from './collection'
import { event } from './events'
import { codeIn, record } from './form'
import { settings } from './settings'

/** Users whose next one-time code counts as expired. */
const late = collection<{ user: string }>('lateCodes', () => [], 'user')

event('otp.expire', record({ user: codeIn<User>('users') }), ({ user }) => late.push({ user: user.genId }))

/** What is wrong with the one-time code that a user has typed; nothing when it passes. */
export function faultOfCode(user: string, typed: unknown): 'expiredOTP' | 'invalidOTP' | undefined {
  const index = late.findIndex(entry => entry.user === user)
  if (index >= 0) {
    late.splice(index, 1)
    return 'expiredOTP'
  }
  return typed === settings.otp ? undefined : 'invalidOTP'
}
