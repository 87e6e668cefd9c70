import { NavigationService } from '@/core/navigation'
import { i18n } from '@/core/texts/i18n'

/** Opens the phone verification for a new user, as soon as the previous navigation has ended. */
export async function verifyPhone() {
  await NavigationService.waitFor('navigate')
  NavigationService.navigate('otpModal', { title: i18n.t('phoneBanner.title') })
}
