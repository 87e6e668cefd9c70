import { useEffect, useState } from 'react'

import { LatestRun } from '@/core/http/latestRun'
import { openLink } from '@/core/links/link'
import { useAppDispatch } from '@/core/state/redux'
import { withinTime } from '@/core/time/withinTime'
import { engagement, type InboxMessage } from '@/platform/engagement'

import { requestUnClickedNotificationCount } from '../shared/inboxCount'

/** How long reloading the inbox waits for the report that a message was opened, in milliseconds. */
const REPORT_TIME = 1000

/** Loads the campaign messages, newest first. They stay visible if the inbox cannot be reloaded. */
export function useInbox() {
  const dispatch = useAppDispatch()
  const [messages, setMessages] = useState<InboxMessage[]>()
  const [isRefreshing, setIsRefreshing] = useState(true)
  const [hasFailed, setHasFailed] = useState(false)
  const [run] = useState(() => new LatestRun())

  async function refresh() {
    const signal = run.start()
    setIsRefreshing(true)
    void dispatch(requestUnClickedNotificationCount())
    const fetched = await engagement.fetchInbox()
    if (signal.aborted) return
    setIsRefreshing(false)
    setHasFailed(!fetched)
    if (fetched) setMessages(fetched)
  }

  const [start] = useState(() => refresh)
  useEffect(() => {
    void start()
    return () => run.cancel()
  }, [start, run])

  async function open({ campaignId, action: [action] = [] }: InboxMessage) {
    const report = withinTime(engagement.reportClicked(campaignId), REPORT_TIME)
    if (action?.value && action.navigationType?.toLowerCase() === 'deeplink') void openLink(action.value)
    await report
    await refresh()
  }

  return { messages, isRefreshing, hasFailed, refresh, open }
}
