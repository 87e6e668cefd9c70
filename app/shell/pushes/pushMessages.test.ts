import { STORAGE_KEY } from '@/core/constants'
import { storage } from '@/core/storage'
import { notifications } from '@/platform/notifications'
import { voiceCalls } from '@/platform/voiceCalls'
import { createStore, signIn } from '@/testing'

import { countMissedMessages, receiveMessage } from './pushMessages'

const show = jest.spyOn(notifications, 'show').mockResolvedValue(undefined)
const takePush = jest.spyOn(voiceCalls, 'takePush').mockReturnValue(undefined)

beforeEach(() => jest.clearAllMocks())

test('three chat messages leave three notifications, one summary and a count of three', async () => {
  const store = signIn()
  const messages = [1, 2, 3].map(count => ({ sendbird: `{"unread_message_count":${count}}`, message: `Halo ${count}` }))
  await Promise.all(messages.map(message => store.dispatch(receiveMessage(message))))

  const shown = show.mock.calls.map(([notification]) => notification)
  expect(shown.filter(({ id }) => !id).map(({ body }) => body)).toEqual(['Halo 1', 'Halo 2', 'Halo 3'])
  const summaries = shown.filter(({ id }) => id === 'group-default')
  // With the `chat` data, a press on the summary opens the chat.
  expect(summaries.at(-1)).toMatchObject({
    subtitle: 'Unread message: 3',
    body: 'Halo 3',
    data: { chat: messages[2]?.sendbird },
  })

  jest.spyOn(notifications, 'removeMissed').mockResolvedValue(2)
  await store.dispatch(countMissedMessages())
  expect(store.getState().persistedReducer.chatBadge).toBe(5)
  expect(await storage.getInt(STORAGE_KEY.CHAT_BADGE)).toBe(5)
})

test.each([
  ['MISSED CALL from Sari', ['Missed Call']],
  ['Sari is calling', []],
  [undefined, []],
])('a call with the message "%s" shows %j and is passed to the calling service', async (message, titles) => {
  const store = signIn()
  const call = { sendbird_call: '{}', sendbird: '{"unread_message_count":1}', message }
  await store.dispatch(receiveMessage(call))
  expect(show.mock.calls.map(([{ title }]) => title)).toEqual(titles)
  expect(takePush).toHaveBeenCalledWith(call)
  expect(store.getState().persistedReducer.chatBadge).toBeNull()
})

test('messages and calls that arrive after a sign-out are ignored', async () => {
  const store = createStore()
  for (const message of [
    { sendbird: '{}', message: 'Halo' },
    { sendbird_call: '{}', message: 'Missed call' },
  ]) {
    await store.dispatch(receiveMessage(message))
  }
  expect(show).not.toHaveBeenCalled()
  expect(takePush).not.toHaveBeenCalled()
})
