import type { BackendText } from '@/core/texts/backendText'
import type { Locale } from '@/core/texts/i18n'

/**
 * Returns the text in the given language, or "". The other language is no substitute, because the two texts of a hotel
 * can have different contents.
 */
export const textIn = (text: BackendText | undefined, locale: Locale) =>
  (typeof text === 'object' ? text[locale] : text) ?? ''
