import { DEFAULT_ERROR_MESSAGE } from '../constants'
import { updateLang } from '../state/actions'
import { addTexts, i18n } from './i18n'
import { reasonText } from './reasonText'

test.each([
  ['en', 0, 'day'],
  ['en', 1, '1 day'],
  ['en', 7, '7 days'],
  ['in_ID', 0, 'hari'],
  ['in_ID', 7, '7 hari'],
])('in %s, %i days are "%s"', async (language, count, text) => {
  await updateLang(language)
  expect(i18n.t('common.days', { count })).toBe(text)
})

test('a missing Indonesian text is shown in English, and a text that is missing in both languages as its key', async () => {
  await updateLang('id')
  const key = 'faq.title' as 'common.Back'
  expect(i18n.t(key)).toContain('faq.title')
  addTexts('en', { faq: { title: 'Help' } })
  expect(i18n.t(key)).toBe('Help')
})

test('values are escaped in texts with HTML tags only', () => {
  expect(i18n.t('myBookings.doorCodeInformation', { doorCode: '1<b>&2' })).toContain('1&#60;b&#62;&#38;2')
  expect(i18n.t('addUserBank.message.failed', { message: 'A & B' })).toContain('A & B')
})

test('the default error message is translated, and a reason from the backend stays the same', async () => {
  await updateLang('en')
  expect(reasonText(DEFAULT_ERROR_MESSAGE, i18n.t)).toBe(DEFAULT_ERROR_MESSAGE)
  await updateLang('id')
  expect(reasonText(DEFAULT_ERROR_MESSAGE, i18n.t)).toBe('Tidak ada respons dari server. Silakan coba lagi.')
  expect(reasonText('Kamar penuh', i18n.t)).toBe('Kamar penuh')
})

test('of two quick changes of the language, the last one wins', async () => {
  await Promise.all([updateLang('id'), updateLang('en')])
  expect(i18n.t('common.tryAgain')).toBe('Try Again')
})
