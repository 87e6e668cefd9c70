import { route, success } from '../core/route'
import { accessToken } from '../core/sessions'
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
