import type { SetPageLanguage } from './types'

const YEAR = 365 * 24 * 3600

/** The cookie tells the host of the app, for calls name English whatever the app speaks. */
export const setPageLanguage: SetPageLanguage = language => {
  document.documentElement.lang = language
  document.cookie = `language=${language}; path=/; max-age=${YEAR}; samesite=lax`
}
