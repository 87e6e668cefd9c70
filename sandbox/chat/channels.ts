import type { User } from '../account/records'
import { clock } from '../core/clock'
import { collection, findOne } from '../core/collection'
import { idOf } from '../core/id'

/** A talk with the customer service. Once the agent has left it is completed. */
interface Channel {
  url: string
  /** The user's code. */
  user: string
  /** The id of the question or issue that it is about. */
  topic?: string
  agent: boolean
  messages: Message[]
}

interface Message {
  messageId: number
  reqId?: string
  /** The id of the user or of the agent, as the chat knows them. */
  sender: string
  message?: string
  createdAt: number
}

const channels = collection<Channel>('channels', () => [], 'url')

/** The push tokens that the chat and the voice calls send to. */
export const chatTokens = collection<{ user: string; type: string; token: string }>('chatTokens', () => [], 'token')

const agent = { userId: 'ops_cs', nickname: 'Rumora', profileUrl: '' }

export const chatUser = ({ _id, name }: User, nickname = name) => ({ userId: `user_${_id}`, nickname, profileUrl: '' })

/** About a topic, or the user's last one. */
export function openChannel(user: User, topic?: string): Channel {
  const known = channels.findLast(channel => channel.user === user.genId && (!topic || channel.topic === topic))
  if (known) return Object.assign(known, { agent: true })
  const url = `support_${idOf('channels', `${user.genId} ${channels.length}`)}`
  const channel: Channel = { url, user: user.genId, topic, agent: true, messages: [] }
  channels.push(channel)
  return channel
}

/** A channel is there for those who talk in it. */
export const channelOf = (user: User, url: string) => findOne(channels, { url, user: user.genId })

export function channelReply({ url, agent: hasAgent }: Channel, user: User) {
  const members = [
    { ...chatUser(user), connectionStatus: 'online', metaData: {} },
    ...(hasAgent ? [{ ...agent, connectionStatus: 'online', metaData: { typeSPV: 'cs1' } }] : []),
  ]
  return { url, memberCount: members.length, members }
}

export function write(channel: Channel, user: User, reqId: string, message: string) {
  const written: Message = {
    messageId: channels.reduce((count, { messages }) => count + messages.length, 1),
    reqId,
    sender: `user_${user._id}`,
    message,
    createdAt: clock.now(),
  }
  channel.messages.push(written)
  return { ...written, messageType: 'user', sender: chatUser(user) }
}
