import type { BackendText } from '@/core/texts/backendText'
import type { Locale } from '@/core/texts/i18n'

/** The text in this language, or "". Texts of the network differ in content, so the other language does not replace it. */
export const textIn = (text: BackendText | undefined, locale: Locale) =>
  (typeof text === 'object' ? text[locale] : text) ?? ''
