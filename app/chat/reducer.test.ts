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
  ['both confirmed in turn', [confirm(sentA), confirm(sentB)], 'B A old'],
  ['the later one confirmed first', [confirm(sentB), confirm(sentA)], 'B A old'],
  ['the first refused', [refuse('a'), confirm(sentB)], 'B A! old'],
  ['refused, and then sent again', [refuse('a'), sendMessageTemporary({ message: a }), confirm(sentA)], 'B? A old'],
  ['an answer between them', [confirm(sentA), messageReceived(answer), confirm(sentB)], 'answer B A old'],
  ['an older page between them', [confirm(sentB), page(old, older, notice), confirm(sentA)], 'B A old older'],
  ['a lost confirmation that a page brings', [refuse('a'), page(sentA, old)], 'B? A old'],
  ['a page that was missed without a connection', [page(answer, sentB, sentA, old)], 'answer B A old'],
  [
    'a missed page behind a newer answer',
    [messageReceived(latest), page(latest, answer, old)],
    'latest answer B? A? old',
  ],
  ['the answer heard twice', [messageReceived(answer), messageReceived(answer)], 'answer B? A? old'],
])('two messages on their way: %s', (_, actions, expected) => {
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

test('the next talk begins with what was not sent yet, which stays before all that is loaded', () => {
  const store = createStore()
  for (const action of [page(old), sendMessageTemporary({ message: a }), refuse('a'), updates.talkLeft()])
    store.dispatch(action)
  const failed = { ...a, failed: true }
  expect(store.getState().chatReducer.chat.list).toEqual([failed])
  for (const action of [messageReceived(latest), page(latest, answer, old), page(older)]) store.dispatch(action)
  expect(store.getState().chatReducer.chat.list).toEqual([latest, failed, answer, old, older])
})
