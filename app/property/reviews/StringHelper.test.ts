import { clock } from '@/core/clock'

import { StringHelper } from './StringHelper'

beforeAll(() => clock.setTo(Date.parse('2027-03-03T10:00+07:00')))
afterAll(() => clock.setTo(Date.now()))

test.each([
  ['03/03/2027', true],
  ['04/03/2027', false],
  ['29/02/2024', true],
  ['29/02/2023', false],
  ['1/02/2000', false],
  ['01-02-2000', false],
  ['', false],
])('takes %j for a birthdate: %s', (text, isValid) => {
  expect(StringHelper.isValidBirthdate(text)).toBe(isValid)
})

test.each([
  ['Is it <b>really</b> quiet?', 'Is it really quiet?'],
  ['a<br\n/>b', 'ab'],
  ['Rent < 5 million?', 'Rent '],
])('leaves no markup in %j', (text, plain) => expect(StringHelper.stripHtml(text)).toBe(plain))
