import type { AppThunk } from '@/core/state/redux'
import { withinTime } from '@/core/time/withinTime'

/** What another feature does after a sign-in or sign-out. */
interface SessionFollower {
  onSignIn: () => AppThunk<Promise<void>>
  onSignOut: () => AppThunk<Promise<void>>
}

/** Milliseconds for which a sign-out waits for a service. */
export const SIGN_OUT_WAIT = 5000

const followers: SessionFollower[] = []

export const followSession = (follower: SessionFollower) => void followers.push(follower)

export const tellOfSignIn = (): AppThunk => dispatch => followers.forEach(({ onSignIn }) => void dispatch(onSignIn()))

export const letGoOfUser = (): AppThunk<Promise<unknown>> => dispatch =>
  Promise.all(followers.map(({ onSignOut }) => withinTime(dispatch(onSignOut()), SIGN_OUT_WAIT)))
