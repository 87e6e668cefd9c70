import type { Locale } from './i18n'

/** A text from a backend: one for each language, or the same for both. */
export type BackendText = string | Partial<Record<Locale, string>>

/** The text in this language, or in the other one, or "". */
export function backendText(text: BackendText | undefined, locale: Locale): string {
  if (typeof text !== 'object') return text ?? ''
  return text[locale] || text.en || text.id || ''
}
