import { i18n } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'

import type { PricedOffer } from '../selectors'

/** Asks the guest to accept the time that the host may take to confirm. Without a time limit, continues at once. */
export function askToWait({ maxConfirmHour }: PricedOffer, goOn: () => unknown) {
  if (!maxConfirmHour) return goOn()
  return askUser({
    title: i18n.t('paymentPage.reminder.title'),
    message: i18n.t('paymentPage.reminder.desc', { maxConfirm: maxConfirmHour }),
    buttons: [{ text: i18n.t('common.No') }, { text: i18n.t('common.Yes'), onPress: goOn }],
  })
}
