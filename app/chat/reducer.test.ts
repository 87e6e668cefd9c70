import { createStore } from '@/testing'

import type { ChatEntry } from './shared/chatService'
import * as updates from './updates'

const make = (message: string, more: Partial<ChatEntry> = {}): ChatEntry => ({
  channelUrl: 'support',
  messageType: 'user',
  message,
  createdAt: 0,
  ...more,
})
const [a, b] = [make('A', { reqId: 'a' }), make('B', { reqId: 'b' })]
const [sentA, sentB] = [
  { ...a, messageId: 11 },
  { ...b, messageId: 12 },
]
const answer = make('answer', { messageId: 13 })
const latest = make('latest', { messageId: 14 })
const old = make('old', { messageId: 10 })
const older = make('older', { messageId: 9 })
const notice = make('notice', { messageId: 8, messageType: 'admin' })

const { messageListSuccess, messageReceived, sendMessageFail, sendMessageSuccess, sendMessageTemporary } = updates
const confirm = (message: ChatEntry) => sendMessageSuccess({ message })
const refuse = (reqId: string) => sendMessageFail({ reqId })
const page = (...list: ChatEntry[]) => messageListSuccess({ list })

test.each([
  ['both are confirmed in order', [confirm(sentA), confirm(sentB)], 'B A old'],
  ['the second one is confirmed first', [confirm(sentB), confirm(sentA)], 'B A old'],
  ['the first one fails', [refuse('a'), confirm(sentB)], 'B A! old'],
  [
    'the first one fails and is sent again',
    [refuse('a'), sendMessageTemporary({ message: a }), confirm(sentA)],
    'B? A old',
  ],
  ['a reply arrives in between', [confirm(sentA), messageReceived(answer), confirm(sentB)], 'answer B A old'],
  [
    'a page of older messages arrives in between',
    [confirm(sentB), page(old, older, notice), confirm(sentA)],
    'B A old older',
  ],
  ['the first one seems to fail, but a page contains it', [refuse('a'), page(sentA, old)], 'B? A old'],
  ['a page contains them and a missed reply', [page(answer, sentB, sentA, old)], 'answer B A old'],
  [
    'a page of missed messages arrives after a newer reply',
    [messageReceived(latest), page(latest, answer, old)],
    'latest answer B? A? old',
  ],
  ['a reply arrives twice', [messageReceived(answer), messageReceived(answer)], 'answer B? A? old'],
])('two messages are being sent, and %s', (_, actions, expected) => {
  const store = createStore()
  for (const action of [
    page(old),
    sendMessageTemporary({ message: a }),
    sendMessageTemporary({ message: b }),
    ...actions,
  ])
    store.dispatch(action)
  const mark = ({ messageId, failed }: ChatEntry) => (messageId ? '' : failed ? '!' : '?')
  const { list } = store.getState().chatReducer.chat
  expect(list.map(entry => `${entry.message}${mark(entry)}`).join(' ')).toBe(expected)
})

test('a new chat starts with the unsent messages, and loaded messages are listed as older than these', () => {
  const store = createStore()
  for (const action of [page(old), sendMessageTemporary({ message: a }), refuse('a'), updates.chatLeft()])
    store.dispatch(action)
  const failed = { ...a, failed: true }
  expect(store.getState().chatReducer.chat.list).toEqual([failed])
  for (const action of [messageReceived(latest), page(latest, answer, old), page(older)]) store.dispatch(action)
  expect(store.getState().chatReducer.chat.list).toEqual([latest, failed, answer, old, older])
})
