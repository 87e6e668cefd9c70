import type { User } from '../account/records'
import { clock, later } from '../core/clock'
import { collection, findOne } from '../core/collection'
import { event } from '../core/events'
import { codeIn, record, text } from '../core/form'
import { idOf } from '../core/id'
import { isOnLine, tell } from '../core/live'
import { longTalk, type Said } from './samples'

/** A talk with the customer service. Once the agent has left it is completed. */
interface Channel {
  url: string
  /** The user's code. */
  user: string
  /** The id of the question or issue that it is about. */
  topic?: string
  agent: boolean
  /** How many messages the user has not seen. */
  unread: number
  /** The oldest first. */
  messages: Message[]
}

export interface Message extends Said {
  /** Grows from message to message. */
  messageId: number
  reqId?: string
}

/** The channel that a user has opened last is the last one. */
const channels = collection<Channel>(
  'channels',
  () => [
    {
      url: 'support_budi',
      user: 'budi',
      agent: true,
      unread: 0,
      messages: longTalk(clock.now()).map((said, index) => ({ ...said, messageId: index + 1 })),
    },
  ],
  'url',
)

/** The push tokens that the chat and the voice calls send to. */
export const chatTokens = collection<{ user: string; type: string; token: string }>('chatTokens', () => [], 'token')

const agent = { userId: 'ops_cs', nickname: 'Rumora', profileUrl: '' }

export const chatUser = ({ _id, name }: User, nickname = name) => ({ userId: `user_${_id}`, nickname, profileUrl: '' })

const GREETINGS = {
  en: (name: string) => `Hello${name}, how can we help you?`,
  id: (name: string) => `Halo${name}, ada yang bisa kami bantu?`,
}
const ANSWERS = {
  en: { text: 'Thank you for your message. We are looking into it.', photo: 'Thank you for the photo.' },
  id: { text: 'Terima kasih atas pesannya. Kami cek dulu ya.', photo: 'Terima kasih atas fotonya.' },
}
const CLOSING = { en: 'Have we answered your question?', id: 'Apakah pertanyaan Anda sudah terjawab?' }

/** The talk about a topic, which begins anew once it has been completed. Without a topic it is the user's last talk. */
export function openChannel(user: User, topic?: string, language = user.prefLang): Channel {
  const known = channels.findLast(
    channel => channel.user === user.genId && (topic === undefined || (channel.agent && channel.topic === topic)),
  )
  if (known) {
    channels.push(...channels.splice(channels.indexOf(known), 1))
    return known
  }
  const url = `support_${idOf('channels', `${user.genId} ${channels.length}`)}`
  const channel: Channel = { url, user: user.genId, topic, agent: true, unread: 0, messages: [] }
  channels.push(channel)
  const [name = ''] = user.name.split(' ')
  add(channel, { message: GREETINGS[language](name && ` ${name}`) })
  return channel
}

/** A channel is there for those who talk in it. */
export const channelOf = (user: User, url: string) => findOne(channels, { url, user: user.genId })

export function channelReply({ url, agent: hasAgent }: Channel, user: User, isTyping = false) {
  const members = [
    { ...chatUser(user), connectionStatus: 'online', metaData: {} },
    ...(hasAgent ? [{ ...agent, connectionStatus: 'online', metaData: { typeSPV: 'cs0' } }] : []),
  ]
  return { url, memberCount: members.length, members, typingMembers: isTyping ? [agent] : [] }
}

export function messageReply({ isOwn, file, ...message }: Message, user: User, origin: string) {
  const sender = isOwn ? chatUser(user) : agent
  const { path = '', ...about } = file ?? {}
  return { ...message, messageType: file ? 'file' : 'user', sender, ...(file && { url: origin + path, ...about }) }
}

function add(channel: Channel, said: Omit<Message, 'messageId' | 'createdAt'>): Message {
  const messageId = channels.reduce((count, { messages }) => count + messages.length, 1)
  const message = { ...said, messageId, createdAt: clock.now() }
  channel.messages.push(message)
  return message
}

/** Milliseconds. */
const TYPING_AFTER = 300
const ANSWER_AFTER = 1300

/** Adds a message, and the agent answers. One that is sent again, because its confirmation was lost, is added once. */
export function write(
  channel: Channel,
  user: User,
  said: Pick<Message, 'reqId' | 'message' | 'file'>,
  language: 'en' | 'id',
): Message {
  const known = channel.messages.find(({ reqId }) => reqId === said.reqId)
  if (known) return known
  const written = add(channel, { ...said, isOwn: true })
  if (!channel.agent) return written
  const isDone = said.message === '/done'
  const answers = ANSWERS[language]
  later(TYPING_AFTER, () => tellChannel('typing', channel, user, true))
  later(ANSWER_AFTER, () => {
    tellChannel('typing', channel, user)
    if (isDone) say(channel, user, CLOSING[language], 'preComplete')
    else say(channel, user, said.file ? answers.photo : answers.text)
  })
  return written
}

/** The agent writes. Where the chat is not open it comes as a push message. */
function say(channel: Channel, user: User, message: string, data?: string) {
  const said = add(channel, { message, ...(data && { data }) })
  if (isOnLine(user.genId, 'chat')) {
    const event = { type: 'chat', event: 'messageReceived', channelUrl: channel.url }
    return tell({ ...event, message: messageReply(said, user, '') }, user.genId)
  }
  channel.unread++
  if (!chatTokens.some(token => token.user === user.genId)) return
  const sendbird = JSON.stringify({ unread_message_count: channel.unread })
  tell({ type: 'push', data: { sendbird, message } }, user.genId)
}

const lastOf = (user: User) => channels.findLast(channel => channel.user === user.genId)

/** The agent writes in the talk that the user has opened last. */
event('chat.write', record({ user: codeIn<User>('users'), message: text }), ({ user, message }) =>
  say(lastOf(user) ?? openChannel(user), user, message),
)

/** The agent leaves the talk that the user has opened last. */
export function complete(user: User) {
  const channel = lastOf(user)
  if (!channel?.agent) return
  channel.agent = false
  tellChannel('userLeft', channel, user)
}

const tellChannel = (event: string, channel: Channel, user: User, isTyping = false) =>
  tell({ type: 'chat', event, channelUrl: channel.url, channel: channelReply(channel, user, isTyping) }, user.genId)
