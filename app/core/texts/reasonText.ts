import { DEFAULT_ERROR_MESSAGE } from '../constants'
import type { Translate } from './i18n'

/** Translates the default error message. A reason from a backend is returned unchanged. */
export const reasonText = (reason: string, t: Translate) =>
  reason === DEFAULT_ERROR_MESSAGE ? t('notif.noAnswer') : reason
