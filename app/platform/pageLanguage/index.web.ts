import type { SetPageLanguage } from './types'

const YEAR = 365 * 24 * 3600

/** The cookie tells the language to the app's host, because the headers of calls always name English. */
export const setPageLanguage: SetPageLanguage = language => {
  document.documentElement.lang = language
  document.cookie = `language=${language}; path=/; max-age=${YEAR}; samesite=lax`
}
