import { clock } from '../core/clock'
import { faultOfCode } from '../core/codes'
import { collection } from '../core/collection'
import { Refused } from '../core/route'
import type { User } from './records'

const DAY = 24 * 3_600_000
const CODES_A_DAY = 4

const sent = collection<{ user: string; at: number; isUsed?: true }>('sentCodes', () => [], 'user')

/** Notes that a one-time code was sent. The code itself is always `settings.otp`. */
export function sendCode(user: User) {
  const latest = sent.filter(code => code.user === user.genId && code.at > clock.now() - DAY)
  if (latest.length >= CODES_A_DAY) throw new Refused('You have asked for too many codes. Please try again tomorrow')
  sent.push({ user: user.genId, at: clock.now() })
}

const reasons = { invalidOTP: 'The code is wrong', expiredOTP: 'The code has expired' }

/** Refuses a wrong code. Each code is accepted once. */
export function checkCode(user: User, typed: string) {
  const code = sent.filter(({ user: owner }) => owner === user.genId).at(-1)
  const fault = !code || code.isUsed ? 'expiredOTP' : faultOfCode(user.genId, typed)
  if (fault) throw new Refused(reasons[fault], fault)
  if (code) code.isUsed = true
}
