import type { BackendText } from '@/core/texts/backendText'
import type { Locale } from '@/core/texts/i18n'

/** What the hotel says to guests of that language: it words each on its own, so none stands in for another. */
export const textIn = (text: BackendText | undefined, locale: Locale) =>
  (typeof text === 'object' ? text[locale] : text) ?? ''
