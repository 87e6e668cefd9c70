/** Tells the browser the language of the page, for screen readers and translators. Phones have one for the whole device. */
export type SetPageLanguage = (language: string) => void
