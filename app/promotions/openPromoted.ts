import { openLink } from '@/core/link'
import { i18n } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'

/** Opens what a button of a promotion leads to, and says so when that cannot be. */
export async function openPromoted(address: string) {
  if (!(await openLink(address.trim()))) askUser({ message: i18n.t('notif.errorTryAgain') })
}
