import { segmentOf } from '@/core/address'
import { makeUuid } from '@/core/uuid'

import { addToken, callChat, removeToken, type PushToken } from './hostedChat'

export interface ChatUser {
  userId: string
  nickname: string
  profileUrl: string
}

export interface ChatChannel {
  url: string
  memberCount: number
  members: (ChatUser & { connectionStatus: string; metaData: { typeSPV?: string } })[]
}

/** One that is still on its way has no `messageId`; the copy that the service confirms has the same `reqId`. */
export interface ChatMessage {
  messageId?: number
  reqId?: string
  messageType: string
  message?: string
  createdAt: number
  sender?: ChatUser
}

export type ChatClient = Awaited<ReturnType<typeof connectChat>>

/** Signs a user in to the hosted chat. Every operation fails when the service refuses it. */
export async function connectChat(userId: string, accessToken: string, nickname?: string) {
  const user = await callChat<ChatUser>(accessToken, 'post', 'connect', { userId, ...(nickname && { nickname }) })
  return {
    user,
    registerPushToken: (token: PushToken) => addToken(accessToken, token),
    unregisterPushToken: (token: PushToken) => removeToken(accessToken, token),
    getChannel: (url: string) => callChat<ChatChannel>(accessToken, 'get', `channels/${segmentOf(url) ?? ''}`),

    /** Gives the message as it is sent, and tells once whether it has arrived. */
    sendText(url: string, message: string, onSent: (message?: ChatMessage, error?: unknown) => void): ChatMessage {
      const reqId = makeUuid()
      const path = `channels/${segmentOf(url) ?? ''}/messages`
      void callChat<ChatMessage>(accessToken, 'post', path, { reqId, message }).then(
        confirmed => onSent(confirmed),
        (error: unknown) => onSent(undefined, error),
      )
      return { reqId, messageType: 'user', message, createdAt: Date.now(), sender: user }
    },
  }
}
