import { DEFAULT_ERROR_MESSAGE } from '../constants'
import type { Translate } from './i18n'

/**
 * Returns the reason that a backend gives, or else `unexplained`. By default, that is the translated message that there
 * was no response.
 */
export const reasonText = (reason: string, t: Translate, unexplained = t('notif.noAnswer')) =>
  reason === DEFAULT_ERROR_MESSAGE ? unexplained : reason
