import { count, oneOf, text } from '../core/form'
import { route, success } from '../core/route'
import { accessToken } from '../core/sessions'
import { channelOf, channelReply, chatTokens, chatUser, openChannel, write } from './channels'
import { topics } from './records'

route('GET', 'api', 'kwechatResponse/listFAQ', { key: 'app' }, () => {
  const categories = new Set(topics.flatMap(({ category = [] }) => category))
  return success(
    [...categories].map(name => ({
      name,
      items: topics
        .filter(({ category }) => category === name)
        .map(({ _id, name, response }) => ({ _id, name, response })),
    })),
  )
})

route('GET', 'api', 'kwechatResponse/listIssue', { key: 'app' }, () =>
  success(topics.filter(({ category }) => category === undefined)),
)

/** Who the user is for the chat and the voice calls. */
route('GET', 'api', 'kwechat/getLoginInfo', { key: 'user' }, ({ user }) =>
  success({
    user_id: `user_${user._id}`,
    nickname: user.name,
    access_token: accessToken(user.genId),
  }),
)

route('POST', 'api', 'kwechat/init', { key: 'user', 'chatTemplateId?': text }, ({ user, body }) =>
  success({ channel_url: openChannel(user, body.chatTemplateId).url }),
)

route('POST', 'api', 'kwechat/responseComplete', { key: 'user', rating: count, response: oneOf(1, 2, 3) }, () =>
  success({}),
)

route('POST', 'api', 'voiceCallLog', { key: 'user', userId: text, bookingId: text, callId: text, opsId: text }, () =>
  success({}),
)

route('POST', 'chat', 'connect', { key: 'chat', userId: text, 'nickname?': text }, ({ user, body }) =>
  chatUser(user, body.nickname),
)

route('GET', 'chat', 'channels/:url', { key: 'chat' }, ({ user, params }) =>
  channelReply(channelOf(user, params.url), user),
)

route('POST', 'chat', 'channels/:url/messages', { key: 'chat', reqId: text, message: text }, ({ user, params, body }) =>
  write(channelOf(user, params.url), user, body.reqId, body.message),
)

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
