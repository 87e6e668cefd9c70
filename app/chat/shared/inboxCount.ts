import { LatestRun } from '@/core/http/latestRun'
import { setPushBadge, updateUnClickedNotificationCount } from '@/core/state/actions'
import type { AppThunk } from '@/core/state/redux'
import { engagement } from '@/platform/engagement'

const inboxCount = new LatestRun()

/** Counts the new messages of the inbox. After a failure the badge is hidden. */
export const requestUnClickedNotificationCount = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { sesId } = getState().userReducer
  const signal = inboxCount.start()
  const count = await engagement.countUnopened()
  // The inbox belongs to another user after a new sign-in.
  if (signal.aborted || getState().userReducer.sesId !== sesId) return
  dispatch(updateUnClickedNotificationCount(count ?? 0))
  dispatch(setPushBadge(count ?? null))
}
