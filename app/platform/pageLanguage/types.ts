/** Tells the browser the language of the page, for screen readers and translators. Does nothing on phones. */
export type SetPageLanguage = (language: string) => void
