import { collection } from '../core/collection'
import type { User, View } from './records'

/** The homes that people have viewed without signing in. */
const guestViews = collection<View>('guestViews', () => [], 'property')

/** Returns the homes that a user has viewed, or that people have viewed without signing in. The latest comes first. */
export const viewsOf = (user?: User) => user?.recent ?? guestViews

export function rememberView(property: string, at: number, user?: User) {
  const views = viewsOf(user)
  const earlier = views.findIndex(view => view.property === property)
  if (earlier >= 0) views.splice(earlier, 1)
  views.unshift({ property, at })
}
