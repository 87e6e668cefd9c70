import { segmentOf } from '@/core/links/urls'

import { openConnection } from '../live'
import type { Photo } from '../photos/types'
import { addToken, callChat, type PushToken } from './hostedChat'

export { removeToken, type PushToken } from './hostedChat'

export interface ChatUser {
  userId: string
  nickname: string
  profileUrl: string
}

export interface ChatChannel {
  url: string
  memberCount: number
  members: (ChatUser & { connectionStatus: string; metaData?: { typeSPV?: string } })[]
  typingMembers?: ChatUser[]
}

/** While a message is being sent, it has no `messageId`. The service's copy has the same `reqId`. */
export interface ChatMessage {
  /** Greater than the ids of all earlier messages. */
  messageId?: number
  reqId?: string
  channelUrl: string
  messageType: string
  message?: string
  /** A marker for the app, such as "preComplete", which asks the user to rate the conversation. */
  data?: string
  /** The URL of an attached file. `name` and `type` describe the file. */
  url?: string
  name?: string
  type?: string
  createdAt: number
  sender?: ChatUser
}

/** An event in one of the user's channels. */
export type ChatEvent =
  | { event: 'messageReceived' | 'messageUpdated'; channelUrl: string; message: ChatMessage }
  | { event: 'messageDeleted'; channelUrl: string; messageId: number }
  | { event: 'userJoined' | 'userLeft' | 'typing' | 'read'; channelUrl: string; channel: ChatChannel }

/** Loads the messages of a channel page by page. */
export interface MessageListQuery {
  hasMore: boolean
  isLoading: boolean
  /** Returns the next page, with the newest message first. */
  load: () => Promise<ChatMessage[]>
}

export type ChatClient = Awaited<ReturnType<typeof connectChat>>

/** The service leaves out empty lists and false values. */
interface MessagePage {
  messages?: Omit<ChatMessage, 'channelUrl'>[]
  hasMore?: boolean
}

const PAGE_SIZE = 30
/** The timeout for sending a photo, in milliseconds. */
const PHOTO_TIMEOUT = 120_000

const channelPath = (url: string) => `channels/${segmentOf(url) ?? ''}`

/** Signs a user in to the chat service. The methods of the returned client reject when a request fails. */
export async function connectChat(userId: string, accessToken: string, nickname?: string) {
  const user = await callChat<ChatUser>(accessToken, 'post', 'connect', { userId, ...(nickname && { nickname }) })
  let connection: ReturnType<typeof openConnection> | undefined

  return {
    user,
    accessToken,
    registerPushToken: (token: PushToken) => addToken(accessToken, token),
    getChannel: (url: string) => callChat<ChatChannel>(accessToken, 'get', channelPath(url)),

    /** Listens for events until `disconnect` is called. During this time, the service sends no push messages. */
    listen(onEvent: (event: ChatEvent) => void, onOpen: () => void) {
      connection?.close()
      connection = openConnection(
        accessToken,
        ({ type, ...event }) => {
          if (type !== 'chat') return
          const { channelUrl, message } = event as { channelUrl: string; message?: ChatMessage }
          onEvent({ ...event, ...(message && { message: { ...message, channelUrl } }) } as ChatEvent)
        },
        { purpose: 'chat', onOpen },
      )
    },
    disconnect() {
      connection?.close()
      connection = undefined
    },

    /** Returns a query that starts with the newest message of the channel. */
    queryMessages(url: string): MessageListQuery {
      let before: number | undefined
      async function load() {
        const search = { limit: PAGE_SIZE, ...(before !== undefined && { before }) }
        const path = `${channelPath(url)}/messages`
        const { messages = [], hasMore = false } = await callChat<MessagePage>(accessToken, 'get', path, search)
        before = messages.at(-1)?.messageId ?? before
        query.hasMore = hasMore
        return messages.map(message => ({ ...message, channelUrl: url }))
      }
      const query = {
        hasMore: true,
        isLoading: false,
        load() {
          query.isLoading = true
          return load().finally(() => (query.isLoading = false))
        },
      }
      return query
    },

    /** Sends a message and returns the stored copy. Messages with the same `reqId` are stored only once. */
    async send({ channelUrl, reqId, message }: ChatMessage, photo?: Photo): Promise<ChatMessage> {
      const content = photo ? { file: { name: photo.name, type: photo.type, base64: photo.base64 } } : { message }
      const path = `${channelPath(channelUrl)}/messages`
      const limit = photo && PHOTO_TIMEOUT
      const sent = await callChat<ChatMessage>(accessToken, 'post', path, { reqId, ...content }, { limit })
      return { ...sent, channelUrl }
    },

    setTyping: (url: string, on: boolean) => callChat(accessToken, 'post', `${channelPath(url)}/typing`, { on }),
    markAsRead: (url: string) => callChat(accessToken, 'post', `${channelPath(url)}/read`),
  }
}
