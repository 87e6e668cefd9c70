import type { SetPageLanguage } from './types'

const YEAR = 365 * 24 * 3600

/** Also sets a cookie for the server that hosts the app, because requests always ask for English in their headers. */
export const setPageLanguage: SetPageLanguage = language => {
  document.documentElement.lang = language
  document.cookie = `language=${language}; path=/; max-age=${YEAR}; samesite=lax`
}
