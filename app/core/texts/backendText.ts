import type { Locale } from './i18n'

/** A text from a backend: either one text for each language, or a single text for both languages. */
export type BackendText = string | Partial<Record<Locale, string>>

/** Returns the text in the given language. If it is missing, returns the text in the other language, or "". */
export function backendText(text: BackendText | undefined, locale: Locale): string {
  if (typeof text !== 'object') return text ?? ''
  return text[locale] || text.en || text.id || ''
}
