import { clock, DAY } from '../core/clock'
import { collection } from '../core/collection'
import { event } from '../core/events'
import { localised } from '../core/language'
import { Refused } from '../core/route'
import { codeIn, record } from '../core/schema'
import { settings } from '../core/settings'
import type { User } from './records'

const CODES_A_DAY = 4

const sent = collection<{ user: string; at: number; isUsed?: true }>('sentCodes', () => [], 'user')

/** The users whose one-time code is refused as expired at their next attempt. */
const withExpiredCode = collection<{ user: string }>('expiredCodes', () => [], 'user')

event('otp.expire', record({ user: codeIn<User>('users') }), ({ user }) => withExpiredCode.push({ user: user.genId }))

/** Pretends to send a one-time code. The code is always `settings.otp`. */
export function sendCode(user: User) {
  const latest = sent.filter(code => code.user === user.genId && code.at > clock.now() - DAY)
  if (latest.length >= CODES_A_DAY)
    throw new Refused(
      localised(
        'You have asked for too many codes. Please try again tomorrow',
        'Anda sudah terlalu sering meminta kode. Silakan coba lagi besok',
      ),
    )
  sent.push({ user: user.genId, at: clock.now() })
}

/** Throws if the one-time code is wrong, expired or already used. */
export function checkCode(user: User, typed: string) {
  const code = sent.findLast(({ user: owner }) => owner === user.genId)
  if (!code || code.isUsed || isExpired(user)) throw new Refused('The code has expired', 'expiredOTP')
  if (typed !== settings.otp) throw new Refused('The code is wrong', 'invalidOTP')
  code.isUsed = true
}

function isExpired({ genId }: User): boolean {
  const index = withExpiredCode.findIndex(({ user }) => user === genId)
  if (index >= 0) withExpiredCode.splice(index, 1)
  return index >= 0
}
