import { clock, day } from '../core/clock'
import { collection } from '../core/collection'
import { localised } from '../core/language'
import { Refused, success } from '../core/route'
import { endSessions, startSession, userOfAccessToken } from '../core/sessions'
import { couponCalled, FOR_NEW_GUESTS } from '../property/coupons'
import { makeUser, users, type User } from './records'
import { userReply } from './replies'

/** The number of wrong passwords after which an account is locked. */
const MAX_ATTEMPTS = 5

/** The e-mail addresses of deleted accounts. */
const deleted = collection<{ email: string }>('deletedUsers', () => [], 'email')

const normalised = (email: string) => email.trim().toLowerCase()

export const userWithEmail = (email: string) => users.find(user => user.email === normalised(email))
export const isLocked = (user?: User) => (user?.failedLogins ?? 0) >= MAX_ATTEMPTS

/** Starts a session and returns the user's data. New accounts get a coupon, unless they were created with Google. */
export const signIn = (user: User, create?: boolean, hasCoupon = create) =>
  success(userReply(user, startSession(user.genId).key), {
    create,
    coupon: hasCoupon
      ? { stayDurationType: couponCalled(FOR_NEW_GUESTS).stayDurationType, formattedDateExpired: day(30) }
      : undefined,
  })

export function register(email: string, name: string, password?: string): User {
  if (userWithEmail(email)) throw new Refused(localised('Email is already registered', 'Email sudah terdaftar'))
  if (deleted.some(gone => gone.email === normalised(email)))
    throw new Refused(localised('This account was deleted', 'Akun ini sudah dihapus'))
  const code = normalised(email).replace(/@.*/, '')
  const genId = users.some(user => user.genId === code) ? `${code}${users.length}` : code
  const user = makeUser(genId, name, '', {
    email: normalised(email),
    password,
    city: undefined,
    address: '',
    idNumber: '',
    birthdate: '',
    canUpdatePhone: true,
    dateCreated: clock.now(),
  })
  users.push(user)
  return user
}

/** Signs in with a token from Google, Facebook or Apple. New users get an account. */
export function signInWithToken(token: string, hasCoupon = false, givenName?: string) {
  const genId = userOfAccessToken(token)
  if (!genId) throw new Refused('Wrong token')
  const known = users.find(user => user.genId === genId)
  if (known) return signIn(known)
  const name = givenName ?? genId.charAt(0).toUpperCase() + genId.slice(1)
  return signIn(register(`${genId}@example.com`, name), true, hasCoupon)
}

export function deleteAccount(user: User) {
  endSessions(user.genId)
  deleted.push({ email: user.email })
  users.splice(users.indexOf(user), 1)
}
