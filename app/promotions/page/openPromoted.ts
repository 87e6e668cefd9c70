import { openLink, pageOf } from '@/core/links/link'
import { i18n } from '@/core/texts/i18n'
import { openOutside } from '@/platform/otherApps'
import { askUser } from '@/platform/systemQuestion'

/** Opens the link of a promotion's button, or shows an error. */
export async function openPromoted(url: string) {
  showErrorUnless(await openLink(url.trim()))
}

/** Opens a PDF outside the app, because Android's web views cannot show PDFs. */
export async function openDocument(url: string) {
  const page = pageOf(url)
  showErrorUnless(page !== undefined && (await openOutside(page.href)))
}

function showErrorUnless(hasOpened: boolean) {
  if (!hasOpened) askUser({ message: i18n.t('notif.errorTryAgain') })
}
