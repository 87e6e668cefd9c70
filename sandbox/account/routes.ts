import { flag, text } from '../core/form'
import { refusal, route, success } from '../core/route'
import { startSession } from '../core/sessions'
import { propertyWithId } from '../property/records'
import { listed } from '../property/replies'
import { users } from './records'
import { userReply } from './replies'

/** Failed sign-ins after which an account waits for a new password. */
const MAX_ATTEMPTS = 5

route('POST', 'api', 'users/login', { email: text, password: text, 'rememberMe?': flag }, ({ body }) => {
  const email = body.email.trim().toLowerCase()
  const user = users.find(user => user.email === email)
  const isLocked = () => (user?.failedLogins ?? 0) >= MAX_ATTEMPTS
  if (!isLocked() && user?.password !== undefined && user.password === body.password) {
    user.failedLogins = 0
    return success(userReply(user, startSession(user.genId).key))
  }
  if (user && !isLocked()) user.failedLogins++
  const reason = isLocked() ? 'User is locked. Please use forgot password' : 'Wrong email or password'
  return { ...refusal(reason), data: { attempt: user?.failedLogins } }
})

route('GET', 'api', 'users/:userId', { key: 'user' }, ({ key, user }) =>
  success(userReply(user, key), { passwordExists: user.password !== undefined }),
)

route('GET', 'api', 'users/wishlist/:userId', { key: 'user' }, ({ user, origin }) =>
  success(
    user.wishlist.map(id => {
      const property = propertyWithId(id)
      const [room] = property.rooms
      return { ...listed(property, origin), displayCapacity: room?.roomCapacity, displayMaxCapacity: room?.maxCapacity }
    }),
  ),
)

/** Puts a property on the list, or takes it off. */
route('PUT', 'api', 'users/wishlist/:userId', { key: 'user', hotel: text }, ({ user, body }) => {
  const { _id } = propertyWithId(body.hotel)
  user.wishlist = user.wishlist.includes(_id) ? user.wishlist.filter(id => id !== _id) : [...user.wishlist, _id]
  return success({})
})
