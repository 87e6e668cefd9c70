import { DEFAULT_ERROR_MESSAGE } from '../constants'
import type { Translate } from './i18n'

/** Results and slices carry one fixed sentence where nobody gave a reason. It is shown in the present language. */
export const reasonText = (reason: string, t: Translate) =>
  reason === DEFAULT_ERROR_MESSAGE ? t('notif.noAnswer') : reason
