import { collection } from '../core/collection'
import type { Person } from '../core/sessions'
import { userWithId, type View } from './records'

/** Of those who are not signed in: they share one list. */
const guestViews = collection<View>('guestViews', () => [], 'property')

/** What somebody has looked at, newest first. */
export const viewsOf = (user?: Person) => (user ? userWithId(user._id).recent : guestViews)

export function rememberView(property: string, at: number, user?: Person) {
  const views = viewsOf(user)
  const earlier = views.findIndex(view => view.property === property)
  if (earlier >= 0) views.splice(earlier, 1)
  views.unshift({ property, at })
}
