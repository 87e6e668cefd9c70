import { collection } from '../core/collection'
import type { User, View } from './records'

/** The homes that guests without an account have viewed. They share one list. */
const guestViews = collection<View>('guestViews', () => [], 'property')

/** The homes that a user, or a guest without an account, has viewed. The latest comes first. */
export const viewsOf = (user?: User) => user?.recent ?? guestViews

export function rememberView(property: string, at: number, user?: User) {
  const views = viewsOf(user)
  const earlier = views.findIndex(view => view.property === property)
  if (earlier >= 0) views.splice(earlier, 1)
  views.unshift({ property, at })
}
