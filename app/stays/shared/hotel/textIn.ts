import type { BackendText } from '@/core/texts/backendText'
import type { Locale } from '@/core/texts/i18n'

/**
 * Returns the text in the given language, or "" if it is missing. The text in the other language is not used instead,
 * because it can have different contents.
 */
export const textIn = (text: BackendText | undefined, locale: Locale) =>
  (typeof text === 'object' ? text[locale] : text) ?? ''
