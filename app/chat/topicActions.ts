import { ask } from '@/core/http/ask'
import { readList, requireData } from '@/core/http/result'
import { receiveChatIssue, receiveChatMenu } from '@/core/state/actions'
import type { AppThunk } from '@/core/state/redux'
import type { ChatIssue, ChatMenu } from '@/core/types'

/** Loads the categories of frequently asked questions. */
export const requestChatMenu = (): AppThunk<Promise<void>> => async dispatch => {
  const answer = await dispatch(ask<ChatMenu[]>('app', 'kwechatResponse/listFAQ'))
  const menu = readList(requireData(answer), ({ name, items }) => Boolean(name && Array.isArray(items)))
  if (menu.status === 'success') dispatch(receiveChatMenu(menu.data))
}

/** Loads the issues that can be reported. */
export const requestChatIssue = (): AppThunk<Promise<void>> => async dispatch => {
  const issues = readList(requireData(await dispatch(ask<ChatIssue[]>('app', 'kwechatResponse/listIssue'))))
  if (issues.status === 'success') dispatch(receiveChatIssue(issues.data))
}
