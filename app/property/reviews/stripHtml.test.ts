import { stripHtml } from './stripHtml'

test.each([
  ['Is it <b>really</b> quiet?', 'Is it really quiet?'],
  ['a<br\n/>b', 'ab'],
  ['Rent < 5 million?', 'Rent '],
])('removes the HTML tags from %j', (text, plain) => expect(stripHtml(text)).toBe(plain))
