import type { BackendText } from '@/core/texts/backendText'
import type { Locale } from '@/core/texts/i18n'

/** The text in this language, or "". The other language is no substitute, because the network's texts differ in content. */
export const textIn = (text: BackendText | undefined, locale: Locale) =>
  (typeof text === 'object' ? text[locale] : text) ?? ''
