import { i18n } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'

import { checkCard, hashOf, payWords, readCard, saveWords } from './card'

const card = { cardNumber: '4811 1111 1111 1114', cardHolder: 'Ayu', expiryDate: '08/29', cvv: '123' }

beforeEach(() => clock.setTo(Date.parse('2027-03-03T10:00+07:00')))

test.each([
  ['cardNumber', '', 'Credit card number is required'],
  ['cardNumber', '3782 8224 6310 005', 'Credit card number is invalid'],
  ['cardHolder', ' ', 'Card holder name is required'],
  ['expiryDate', '', 'Card expiry date is required'],
  ['expiryDate', '08/2', 'Card expiry date is invalid'],
  ['expiryDate', '13/29', 'Card expiry date is invalid'],
  ['expiryDate', '02/27', 'Card expiry date must be greater than today'],
  ['expiryDate', '12/26', 'Card expiry date must be greater than today'],
  ['expiryDate', '03/27', false],
  ['cvv', '', 'Credit card CVV is required'],
  ['cvv', '12', 'Credit card CVV is invalid'],
])('%s "%s": %s', (field, text, message) => {
  const wrong = Object.entries(checkCard({ ...card, [field]: text }, payWords(i18n.t))).filter(([, found]) => found)
  expect(wrong).toEqual(message ? [[field, message]] : [])
})

test('A card with 15 digits can be saved', () => {
  const errors = checkCard({ ...card, cardNumber: '3782 8224 6310 005' }, saveWords(i18n.t))
  expect(Object.values(errors).filter(Boolean)).toEqual([])
})

test('The card is read and hashed in the format of the card services', () => {
  expect(readCard(card)).toEqual({ digits: '4811111111111114', month: '08', year: '2029', cvv: '123' })
  // The expected hash comes from `printf '481111;1114;123' | sha256sum`.
  expect(hashOf('4811111111111114', '123')).toBe('cfe246114b44ab81731bd89d1bf74d3f72ae7fda703b7dc63278d646b7c07580')
})
