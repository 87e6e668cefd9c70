import { Answer, bareSuccess, route, success } from '../core/route'
import { count, flag, oneOf, record, text } from '../core/schema'
import { accessToken } from '../core/sessions'
import { keepUpload } from '../files/uploads'
import './calls'
import {
  channelOf,
  channelReply,
  chatTokens,
  chatUser,
  complete,
  messageReply,
  openChannel,
  addOwnMessage,
} from './channels'
import { topics } from './records'

route('GET', 'api', 'kwechatResponse/listFAQ', { key: 'app' }, ({ language }) => {
  const categories = new Set(topics.flatMap(({ category = [] }) => category))
  return success(
    [...categories].map(category => ({
      name: category[language],
      items: topics
        .filter(topic => topic.category === category)
        .map(({ _id, name, response }) => ({ _id, name: name[language], response: response?.[language] })),
    })),
  )
})

route('GET', 'api', 'kwechatResponse/listIssue', { key: 'app' }, ({ language }) =>
  success(
    topics.filter(({ category }) => category === undefined).map(({ _id, name }) => ({ _id, name: name[language] })),
  ),
)

/** Returns the name and token with which the user signs in to the chat and to voice calls. */
route('GET', 'api', 'kwechat/getLoginInfo', { key: 'user' }, ({ user }) =>
  success({
    user_id: `user_${user._id}`,
    nickname: user.name,
    access_token: accessToken(user.genId),
  }),
)

route('POST', 'api', 'kwechat/init', { key: 'user', 'chatTemplateId?': text }, ({ user, body, language }) =>
  success({ channel_url: openChannel(user, body.chatTemplateId, language).url }),
)

/**
 * Receives the user's feedback. `response` is 1 for "still waiting for an answer", 2 for "not happy" and 3 for
 * "resolved".
 */
route('POST', 'api', 'kwechat/responseComplete', { key: 'user', rating: count, response: oneOf(1, 2, 3) }, call => {
  if (call.body.response === 3) complete(call.user)
  return success({})
})

route('POST', 'api', 'voiceCallLog', { key: 'user', userId: text, bookingId: text, callId: text, opsId: text }, () =>
  bareSuccess({}),
)

route('POST', 'chat', 'connect', { key: 'chat', userId: text, 'nickname?': text }, ({ user, body }) =>
  chatUser(user, body.nickname),
)

route('GET', 'chat', 'channels/:url', { key: 'chat' }, ({ user, params }) =>
  channelReply(channelOf(user, params.url), user),
)

const PAGE_SIZE = 30

/** Returns the messages of a chat. The latest message comes first. */
route(
  'GET',
  'chat',
  'channels/:url/messages',
  { key: 'chat', 'before?': count, 'limit?': count },
  ({ user, params, query: { before = Infinity, limit = PAGE_SIZE }, origin }) => {
    const older = channelOf(user, params.url).messages.filter(({ messageId }) => messageId < before)
    const messages = older.slice(-limit).reverse()
    return {
      messages: messages.map(message => messageReply(message, user, origin)),
      hasMore: older.length > messages.length,
    }
  },
)

const file = record({ name: text, type: text, base64: text })
const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time))

/** Sends a message. The text "/fail" is refused, and the text "/slow" takes five seconds. */
route(
  'POST',
  'chat',
  'channels/:url/messages',
  { key: 'chat', reqId: text, 'message?': text, 'file?': file },
  async ({ user, params, body: { reqId, message, file }, origin, language }) => {
    const channel = channelOf(user, params.url)
    if (message === '/fail') return new Answer({ error: 'The message was refused' }, {}, 403)
    const kept = file && { path: keepUpload('', file.base64, file.type), name: file.name, type: file.type }
    const written = addOwnMessage(channel, user, { reqId, ...(kept ? { file: kept } : { message }) }, language)
    await wait(message === '/slow' ? 5000 : 100 + (written.messageId % 3) * 100)
    return messageReply(written, user, origin)
  },
)

route('POST', 'chat', 'channels/:url/typing', { key: 'chat', on: flag }, ({ user, params }) => {
  channelOf(user, params.url)
  return {}
})

route('POST', 'chat', 'channels/:url/read', { key: 'chat' }, ({ user, params }) => {
  channelOf(user, params.url).unread = 0
  return {}
})

const pushToken = { key: 'chat', type: oneOf('fcm', 'apns', 'voip'), token: text } as const

const forget = (user: string, token: string) =>
  chatTokens.splice(0, Infinity, ...chatTokens.filter(known => known.user !== user || known.token !== token))

route('PUT', 'chat', 'tokens', pushToken, ({ user, body: { type, token } }) => {
  forget(user.genId, token)
  chatTokens.push({ user: user.genId, type, token })
  return {}
})

route('DELETE', 'chat', 'tokens', pushToken, ({ user, body }) => {
  forget(user.genId, body.token)
  return {}
})
