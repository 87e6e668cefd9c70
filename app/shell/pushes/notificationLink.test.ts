import { handleAppLinks } from '@/core/links/link'
import { notifications } from '@/platform/notifications'
import { voiceCalls } from '@/platform/voiceCalls'

import { showTabs } from '../tabs/tabsShown'
import { checkNotif, openNotification } from './notificationLink'

const mockNavigate = jest.fn<boolean, [route: string]>()
jest.mock('@/core/navigation', () => ({
  RunAfterAppReady: (callback: (service: object) => void) => callback({ navigate: mockNavigate }),
}))

const opened: string[] = []
handleAppLinks(link => opened.push(link))

beforeEach(() => (opened.length = 0))

test.each([
  ['the chat', { sendbird: '{}' }, ['rumoraapp://kwechat']],
  ['the chat', { chat: '{}' }, ['rumoraapp://kwechat']],
  [
    'the link of its campaign',
    { sendbird: '{}', app_extra: { moe_deeplink: 'rumoraapp://promotion' } },
    ['rumoraapp://promotion'],
  ],
  ['nothing', { other: '1' }, []],
])('a press opens %s once, whether or not the tabs are shown already', async (_, data, links) => {
  const hideTabs = showTabs()
  await openNotification({ id: '1', data })
  await checkNotif()
  expect(opened).toEqual(links)

  opened.length = 0
  hideTabs()
  await openNotification({ id: '1', data })
  expect(opened).toEqual([])
  await checkNotif()
  await checkNotif()
  expect(opened).toEqual(links)
})

test.each([
  ['decline', false, ['end call-1']],
  ['accept', false, ['open dialer', 'accept call-1']],
  [undefined, false, ['open dialer']],
  ['accept', true, ['dismiss note-1']],
])('the button "%s" of a call (already ended: %s) does %j', async (button, isEnded, steps) => {
  const done: string[] = []
  const note = (step: string) => (id: string) => void done.push(`${step} ${id}`)
  jest.spyOn(voiceCalls, 'isEnded').mockReturnValue(isEnded)
  jest.spyOn(voiceCalls, 'accept').mockImplementation(note('accept'))
  jest.spyOn(voiceCalls, 'end').mockImplementation(note('end'))
  jest.spyOn(notifications, 'dismiss').mockImplementation(id => Promise.resolve(note('dismiss')(id)))
  // The first attempt fails, as it does right after another navigation.
  mockNavigate.mockReset().mockReturnValueOnce(false)
  mockNavigate.mockImplementation(route => {
    note('open')(route)
    return true
  })

  await openNotification({ id: 'note-1', data: { call: '{"callId":"call-1"}' }, button })
  expect(done).toEqual(steps)
})
