import { sbAdjustMessageList, sbUnixTimestampToDate } from './messageList'
import { findLinks } from './messageText'

test.each([
  ['no link <name> & co.', ['no link <name> & co.']],
  ['Lihat www.rumora.example.', ['Lihat ', 'https://www.rumora.example', '.']],
  ['rumora.example/bantuan/ac\nTerima kasih', ['https://rumora.example/bantuan/ac', '\nTerima kasih']],
  ['(http://rumora.example/a?b=1)', ['(', 'https://rumora.example/a?b=1', ')']],
  ['Tulis ke help@rumora.example, ya', ['Tulis ke ', 'mailto:help@rumora.example', ', ya']],
  ['Terima kasih.besok pukul 13.00 dan/atau 14.00', ['Terima kasih.besok pukul 13.00 dan/atau 14.00']],
  ['javascript://rumora.example/%0Aalert(1)', ['javascript://', 'https://rumora.example/%0Aalert(1', ')']],
])('finds the links in %j', (message, expected) => {
  expect(findLinks(message).map(({ text, url }) => url ?? text)).toEqual(expected)
  expect(
    findLinks(message)
      .map(({ text }) => text)
      .join(''),
  ).toBe(message)
})

test.each([
  ['today', [2027, 2, 7, 9, 5], '09:05'],
  ['yesterday', [2027, 2, 6, 23, 59], '3/6 23:59'],
  ['this day last year', [2026, 2, 7, 9, 5], '3/7 09:05'],
] as const)('formats the time of a message from %s', (_, [year, month, day, hour, minute], expected) => {
  const now = new Date(2027, 2, 7, 10).getTime()
  expect(sbUnixTimestampToDate(new Date(year, month, day, hour, minute).getTime(), now)).toBe(expected)
})

test('the first of several messages in a row shows its sender, and unchanged messages stay the same object', () => {
  const sender = (userId: string) => ({ userId, nickname: userId, profileUrl: '' })
  const list = ['ops', 'ops', 'ayu', 'ops'].map((userId, index) => ({
    channelUrl: 'support',
    messageId: 4 - index,
    messageType: 'user',
    createdAt: 0,
    sender: sender(userId),
  }))
  const { messages } = sbAdjustMessageList(list, 'ayu')
  expect(messages.map(({ isShow, isUser }) => [isShow, isUser])).toEqual([
    [false, false],
    [true, false],
    [true, true],
    [true, false],
  ])
  const next = sbAdjustMessageList([{ ...list[0]!, messageId: 5 }, ...list], 'ayu').messages
  expect(next[1]).toBe(messages[0])
})
