import { segmentOf } from '@/core/links/address'

import { openLine } from '../live'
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
  /** The members who are typing. */
  typingMembers?: ChatUser[]
}

/** A message. While it is being sent it has no `messageId`; the confirmed copy has the same `reqId`. */
export interface ChatMessage {
  /** Greater than the ids of all earlier messages. */
  messageId?: number
  reqId?: string
  /** The channel of the message. */
  channelUrl: string
  messageType: string
  message?: string
  /** What the sender has attached; "preComplete" asks the user how the talk has gone. */
  data?: string
  /** The address of a file. */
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

/** Loads earlier messages page by page. */
export interface MessageListQuery {
  hasMore: boolean
  isLoading: boolean
  /** The newest first. */
  load: () => Promise<ChatMessage[]>
}

export type ChatClient = Awaited<ReturnType<typeof connectChat>>

/** One page of messages. Empty and false members can be missing. */
interface MessagePage {
  messages?: Omit<ChatMessage, 'channelUrl'>[]
  hasMore?: boolean
}

const PAGE = 30
/** Milliseconds after which sending a photo is given up. */
const PHOTO_TIME = 120_000

const channelPath = (url: string) => `channels/${segmentOf(url) ?? ''}`

/** Signs a user in to the hosted chat. Every operation fails when the service refuses it. */
export async function connectChat(userId: string, accessToken: string, nickname?: string) {
  const user = await callChat<ChatUser>(accessToken, 'post', 'connect', { userId, ...(nickname && { nickname }) })
  let line: ReturnType<typeof openLine> | undefined

  return {
    user,
    accessToken,
    registerPushToken: (token: PushToken) => addToken(accessToken, token),
    getChannel: (url: string) => callChat<ChatChannel>(accessToken, 'get', channelPath(url)),

    /** Listens to new messages until `disconnect`. Meanwhile none is sent as a push message. */
    listen(hear: (event: ChatEvent) => void, onOpen: () => void) {
      line?.close()
      line = openLine(
        accessToken,
        ({ type, ...event }) => {
          if (type !== 'chat') return
          const { channelUrl, message } = event as { channelUrl: string; message?: ChatMessage }
          hear({ ...event, ...(message && { message: { ...message, channelUrl } }) } as ChatEvent)
        },
        { purpose: 'chat', onOpen },
      )
    },
    disconnect() {
      line?.close()
      line = undefined
    },

    /** Starts with the newest message. */
    queryMessages(url: string): MessageListQuery {
      let before: number | undefined
      async function load() {
        const search = { limit: PAGE, ...(before !== undefined && { before }) }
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

    /** Sends a message and returns it as the service has stored it. The same `reqId` is stored only once. */
    async send({ channelUrl, reqId, message }: ChatMessage, photo?: Photo): Promise<ChatMessage> {
      const content = photo ? { file: { name: photo.name, type: photo.type, base64: photo.base64 } } : { message }
      const path = `${channelPath(channelUrl)}/messages`
      const limit = photo && PHOTO_TIME
      const sent = await callChat<ChatMessage>(accessToken, 'post', path, { reqId, ...content }, { limit })
      return { ...sent, channelUrl }
    },

    setTyping: (url: string, on: boolean) => callChat(accessToken, 'post', `${channelPath(url)}/typing`, { on }),
    markAsRead: (url: string) => callChat(accessToken, 'post', `${channelPath(url)}/read`),
  }
}
