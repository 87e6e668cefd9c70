import type { AppThunk } from '@/core/state/redux'
import { withinTime } from '@/core/time/withinTime'

/** The callbacks with which another feature reacts to a sign-in or sign-out. */
interface SessionFollower {
  onSignIn: () => AppThunk<Promise<void>>
  onSignOut: () => AppThunk<Promise<void>>
}

/** The longest time that a sign-out waits for a service, in milliseconds. */
export const SIGN_OUT_WAIT = 5000

const followers: SessionFollower[] = []

export const followSession = (follower: SessionFollower) => void followers.push(follower)

export const notifySignIn = (): AppThunk => dispatch => followers.forEach(({ onSignIn }) => void dispatch(onSignIn()))

export const notifySignOut = (): AppThunk<Promise<unknown>> => dispatch =>
  Promise.all(followers.map(({ onSignOut }) => withinTime(dispatch(onSignOut()), SIGN_OUT_WAIT)))
