import { LatestRun } from '@/core/http/latestRun'
import { setPushBadge, updateUnClickedNotificationCount } from '@/core/state/actions'
import type { AppThunk } from '@/core/state/redux'
import { engagement } from '@/platform/engagement'

const inboxCount = new LatestRun()

/** Updates the number of unread messages in the inbox. If they cannot be counted, the badge is hidden. */
export const requestUnClickedNotificationCount = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { sesId } = getState().userReducer
  const signal = inboxCount.start()
  const count = await engagement.countUnopened()
  // Ignores the count if another user has signed in meanwhile.
  if (signal.aborted || getState().userReducer.sesId !== sesId) return
  dispatch(updateUnClickedNotificationCount(count ?? 0))
  dispatch(setPushBadge(count ?? null))
}
