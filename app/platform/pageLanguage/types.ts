/** Sets the language of the web page, for screen readers and translation tools. Does nothing on phones. */
export type SetPageLanguage = (language: string) => void
