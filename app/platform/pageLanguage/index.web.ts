import type { SetPageLanguage } from './types'

export const setPageLanguage: SetPageLanguage = language => {
  document.documentElement.lang = language
}
