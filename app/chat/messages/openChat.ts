import { STORAGE_KEY } from '@/core/constants'
import { setChatBadge } from '@/core/state/actions'
import type { AppThunk } from '@/core/state/redux'
import { storage } from '@/core/storage'
import { withinTime } from '@/core/time/withinTime'
import type { MessageListQuery } from '@/platform/chat'

import { requestChat } from '../shared/chatLoginActions'
import * as chat from '../shared/chatService'
import { memberCountChanged } from '../updates'
import * as chatActions from './chatActions'
import { restoreUnsent } from './unsent'

export interface OpenChat {
  channel: chat.SupportChannel
  /** Loads older messages. */
  query: MessageListQuery
}

interface ChatOptions {
  /** The id of the question or issue that the chat is about. */
  topic?: string
  /** Ends the chat, even while it is still opening. */
  signal: AbortSignal
  /** Called when the connection has been restored. */
  onReturn: () => void
}

/**
 * The messages are loaded once the connection is open, so that none are missed. After this time in milliseconds, they
 * are loaded anyway.
 */
const MAX_CONNECTION_WAIT = 2000

/**
 * Opens a chat and listens to its events. Returns "refused" if the user cannot have a chat, and "failed" if the service
 * cannot be reached.
 */
export const openChat =
  ({ topic, signal, onReturn }: ChatOptions): AppThunk<Promise<OpenChat | 'refused' | 'failed'>> =>
  async dispatch => {
    dispatch(chatActions.initChatScreen())
    void dispatch(restoreUnsent())
    dispatch(forgetBadge())
    const login = await dispatch(requestChat(topic, signal))
    if (!login || signal.aborted) return 'refused'
    const url = login.channel

    let isOpen = false
    function follow() {
      return new Promise<void>(resolve => {
        const onOpen = () => (isOpen ? onReturn() : resolve())
        dispatch(chatActions.createChatHandler(url, onOpen))
      })
    }
    try {
      const [channel] = await Promise.all([chat.sbGetGroupChannel(url), withinTime(follow(), MAX_CONNECTION_WAIT)])
      const query = chat.sbCreatePreviousMessageListQuery(url)
      isOpen = true
      if (signal.aborted) return 'refused'
      dispatch(memberCountChanged({ memberCount: channel.memberCount }))
      chat.sbMarkAsRead({ channelUrl: url })
      void dispatch(chatActions.getPrevMessageList(query))
      return { channel, query }
    } catch {
      return 'failed'
    }
  }

/** Loads the messages that were missed while the connection was lost, and marks them as read. */
export const catchUp =
  (channelUrl: string): AppThunk<Promise<void>> =>
  dispatch => {
    dispatch(forgetBadge())
    chat.sbMarkAsRead({ channelUrl })
    return dispatch(chatActions.getMissedMessages(channelUrl))
  }

/** Resets the count of unread messages, because the chat is open. */
const forgetBadge = (): AppThunk => dispatch => {
  dispatch(setChatBadge(null))
  for (const key of [STORAGE_KEY.CHAT_BADGE, 'notificationDataUrl']) void storage.removeItem(key).catch(() => undefined)
}
