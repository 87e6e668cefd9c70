import type { Locale } from './i18n'

/** A text from a backend: one for each language, or a single one for both. */
export type BackendText = string | Partial<Record<Locale, string>>

/** Returns the text in this language, or else in the other language. A missing text is "". */
export function backendText(text: BackendText | undefined, locale: Locale): string {
  if (typeof text !== 'object') return text ?? ''
  return text[locale] || text.en || text.id || ''
}
