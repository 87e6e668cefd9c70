import type { User } from '../account/records'
import { clock, later } from '../core/clock'
import { collection, findOne } from '../core/collection'
import { event } from '../core/events'
import { idOf } from '../core/id'
import type { Language } from '../core/language'
import { isOnline, tell } from '../core/live'
import { codeIn, record, text } from '../core/schema'
import { longChat, type MessageContent } from './samples'

/** A support chat. */
interface Channel {
  url: string
  /** The `genId` of the user. */
  user: string
  /** The id of the topic that the user has chosen. */
  topic?: string
  /** Whether the agent is still in the chat. When the agent leaves, the chat is completed. */
  agent: boolean
  /** The number of messages that the user has not read. */
  unread: number
  /** The latest message is last. */
  messages: Message[]
}

export interface Message extends MessageContent {
  /** Newer messages have higher ids. */
  messageId: number
  /** The id that the app gives to the message. If the app sends the message again, the id stays the same. */
  reqId?: string
}

/** The chat that was opened most recently is last. */
const channels = collection<Channel>(
  'channels',
  () => [
    {
      url: 'support_budi',
      user: 'budi',
      agent: true,
      unread: 0,
      messages: longChat(clock.now()).map((said, index) => ({ ...said, messageId: index + 1 })),
    },
  ],
  'url',
)

/** The push tokens of devices that get messages about chats and voice calls. */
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

/**
 * Opens the user's chat about a topic, or the user's latest chat if no topic is given. Creates a new chat if there is
 * none, or if the chat about the topic is completed.
 */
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
  addMessage(channel, { message: GREETINGS[language](name && ` ${name}`) })
  return channel
}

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

function addMessage(channel: Channel, said: Omit<Message, 'messageId' | 'createdAt'>): Message {
  const messageId = channels.reduce((count, { messages }) => count + messages.length, 1)
  const message = { ...said, messageId, createdAt: clock.now() }
  channel.messages.push(message)
  return message
}

/** The time after the user's message until the agent starts to type, in milliseconds. */
const TYPING_AFTER = 300
/** The time after the user's message until the agent answers, in milliseconds. */
const ANSWER_AFTER = 1300

/**
 * Adds a message from the user, and later the agent's answer. If the app sends a message twice, it is only added once.
 */
export function addOwnMessage(
  channel: Channel,
  user: User,
  said: Pick<Message, 'reqId' | 'message' | 'file'>,
  language: Language,
): Message {
  const known = channel.messages.find(({ reqId }) => reqId === said.reqId)
  if (known) return known
  const written = addMessage(channel, { ...said, isOwn: true })
  if (!channel.agent) return written
  const isDone = said.message === '/done'
  const answers = ANSWERS[language]
  later(TYPING_AFTER, () => tellChannel('typing', channel, user, true))
  later(ANSWER_AFTER, () => {
    tellChannel('typing', channel, user)
    if (isDone) answer(channel, user, CLOSING[language], 'preComplete')
    else answer(channel, user, said.file ? answers.photo : answers.text)
  })
  return written
}

/** Adds a message from the agent. Users who do not have the chat open get a push message. */
function answer(channel: Channel, user: User, message: string, data?: string) {
  const said = addMessage(channel, { message, ...(data && { data }) })
  if (isOnline(user.genId, 'chat')) {
    const event = { type: 'chat', event: 'messageReceived', channelUrl: channel.url }
    return tell({ ...event, message: messageReply(said, user, '') }, user.genId)
  }
  channel.unread++
  if (!chatTokens.some(token => token.user === user.genId)) return
  const sendbird = JSON.stringify({ unread_message_count: channel.unread })
  tell({ type: 'push', data: { sendbird, message } }, user.genId)
}

const lastOf = (user: User) => channels.findLast(channel => channel.user === user.genId)

/** The agent writes in the chat that the user opened last. */
event('chat.write', record({ user: codeIn<User>('users'), message: text }), ({ user, message }) =>
  answer(lastOf(user) ?? openChannel(user), user, message),
)

/** Completes the chat that the user opened last. */
export function complete(user: User) {
  const channel = lastOf(user)
  if (!channel?.agent) return
  channel.agent = false
  tellChannel('userLeft', channel, user)
}

const tellChannel = (event: string, channel: Channel, user: User, isTyping = false) =>
  tell({ type: 'chat', event, channelUrl: channel.url, channel: channelReply(channel, user, isTyping) }, user.genId)
