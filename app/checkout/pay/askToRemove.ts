import { i18n } from '@/core/texts/i18n'
import { askUser } from '@/platform/systemQuestion'

/** Asks for confirmation before saved payment data is removed. */
export const askToRemove = (message: string, remove: () => unknown) =>
  askUser({
    title: i18n.t('common.confirmation'),
    message,
    buttons: [{ text: i18n.t('common.No') }, { text: i18n.t('common.Yes'), onPress: remove }],
  })
