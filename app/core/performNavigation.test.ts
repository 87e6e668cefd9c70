import { createStore } from '@/testing'

import { NavigationService } from './navigation'
import { performNavigation } from './performNavigation'
import { receivePushNotificationData } from './state/actions'

const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(true)

test.each([
  [{ specialUrl: 'hemat?city=1' }, ['Promotion', 'special/hemat?city=1&noHeader=true']],
  [{ url: 'https://example.com/a', title: 'News' }, ['News', 'https://example.com/a']],
  [{ url: 'javascript:alert(1)' }, undefined],
])('a push message with %j opens %j, and only once', (additionalData, opened) => {
  const store = createStore()
  store.dispatch(receivePushNotificationData({ additionalData }))
  navigate.mockClear()
  store.dispatch(performNavigation())
  store.dispatch(performNavigation())
  const pages = navigate.mock.calls.map(([, params]) => params as { title: string; uri: string })
  expect(pages.map(({ title, uri }) => [title, uri.replace(/^.*(?=special)/, '')])).toEqual(opened ? [opened] : [])
})
