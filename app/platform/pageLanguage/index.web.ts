import type { SetPageLanguage } from './types'

const YEAR = 365 * 24 * 3600

/**
 * Sets the language of the page, and stores it in a cookie for the server, because the `accept-language` header always
 * asks for English.
 */
export const setPageLanguage: SetPageLanguage = language => {
  document.documentElement.lang = language
  document.cookie = `language=${language}; path=/; max-age=${YEAR}; samesite=lax`
}
