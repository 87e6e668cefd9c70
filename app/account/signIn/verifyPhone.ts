import { NavigationService } from '@/core/navigation'
import { i18n } from '@/core/texts/i18n'

/** Opens the verification for somebody who has just joined, also right after another screen has opened or closed. */
export async function verifyPhone() {
  await NavigationService.waitFor('navigate')
  NavigationService.navigate('otpModal', { title: i18n.t('phoneBanner.title') })
}
