import { NavigationService } from '@/core/navigation'
import changeLanguage from '@/images/my-account/change-language.svg'
import contactUs from '@/images/my-account/contactus.svg'
import faq from '@/images/my-account/faqnew.svg'
import registerYourProperty from '@/images/my-account/register-your-property.svg'
import payment from '@/images/my-account/wallet.svg'
import { engagement } from '@/platform/engagement'

function openRegistration() {
  engagement.trackEvent('daftarkan property kamu button')
  NavigationService.navigate('registerYourProperty')
}

/** The rows of the Profile tab. Guests do not see those with `needAuthenticated`. */
export const profileMenuItems = [
  {
    name: 'payment',
    needAuthenticated: true,
    icon: payment,
    title: 'account.menu.payment',
    open: () => NavigationService.navigate('myPayments', { screen: 'myPaymentsScreen' }),
  },
  {
    name: 'registerYourProperty',
    needAuthenticated: false,
    icon: registerYourProperty,
    title: 'account.menu.registerProp',
    open: openRegistration,
  },
  {
    name: 'changeLanguage',
    needAuthenticated: false,
    icon: changeLanguage,
    title: 'account.menu.lang',
    open: () => NavigationService.navigate('changeLanguage'),
  },
  {
    name: 'faq',
    needAuthenticated: false,
    icon: faq,
    title: 'account.menu.faq',
    open: () => NavigationService.navigate('faq'),
  },
  {
    name: 'contactUs',
    needAuthenticated: false,
    icon: contactUs,
    title: 'account.menu.contact',
    open: () => NavigationService.navigate('Talk to Us'),
  },
] as const
