import { findOne } from '../core/collection'
import { route } from '../core/route'
import { text } from '../core/schema'
import { notices } from './records'

route('GET', 'inbox', 'messages', {}, ({ language }) =>
  notices.map(({ campaignId, title, link, isClicked, receivedTime }) => ({
    campaignId,
    text: { title: title[language] },
    isClicked,
    receivedTime: new Date(receivedTime).toISOString(),
    action: link ? [{ navigationType: 'deeplink', value: link }] : [],
  })),
)

route('GET', 'inbox', 'unopened', {}, () => ({ count: notices.filter(({ isClicked }) => !isClicked).length }))

route('POST', 'inbox', 'clicked', { campaignId: text }, ({ body }) => {
  findOne(notices, { campaignId: body.campaignId }).isClicked = true
  return {}
})
