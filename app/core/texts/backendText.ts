import type { Locale } from './i18n'

/** How backends send a text: once for each language, or the same for all. */
export type BackendText = string | Partial<Record<Locale, string>>

/**
 * The text in this language, else in the other one, else "". Languages that come as fields of their own are handed in as
 * a record: `backendText({ en: shareAcNotesEng, id: shareAcNotes }, locale)`.
 */
export function backendText(text: BackendText | undefined, locale: Locale): string {
  if (typeof text !== 'object') return text ?? ''
  return text[locale] || text.en || text.id || ''
}
