import { DEFAULT_ERROR_MESSAGE } from '../constants'
import type { Translate } from './i18n'

/** Translates the fixed sentence that results carry when there is no reason; other reasons stay as they are. */
export const reasonText = (reason: string, t: Translate) =>
  reason === DEFAULT_ERROR_MESSAGE ? t('notif.noAnswer') : reason
