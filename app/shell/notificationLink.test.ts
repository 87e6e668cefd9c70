import { handleAppLinks } from '@/core/link'
import { areTabsShown } from '@/core/navigation'

import { checkNotif, onNotificationIOS } from './notificationLink'

jest.mock('@/core/navigation', () => ({ areTabsShown: jest.fn() }))

const opened: string[] = []
handleAppLinks(link => opened.push(link))

beforeEach(() => (opened.length = 0))

test.each([
  ['the chat', { sendbird: '{}' }, ['rumoraapp://kwechat']],
  ['its campaign', { sendbird: '{}', app_extra: { moe_deeplink: 'rumoraapp://promotion' } }, ['rumoraapp://promotion']],
  ['nothing', { other: '1' }, []],
])('a press opens %s once, at the start as later', async (_, data, links) => {
  jest.mocked(areTabsShown).mockReturnValue(true)
  await onNotificationIOS(data)
  await checkNotif()
  expect(opened).toEqual(links)

  opened.length = 0
  jest.mocked(areTabsShown).mockReturnValue(false)
  await onNotificationIOS(data)
  expect(opened).toEqual([])
  await checkNotif()
  await checkNotif()
  expect(opened).toEqual(links)
})
