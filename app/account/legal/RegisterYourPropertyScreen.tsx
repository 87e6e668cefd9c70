import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { brandPage } from '@/core/links/urls'
import { useTexts } from '@/core/texts/i18n'

import { SitePage } from './SitePage'

/** The website's page on which owners can offer their homes. */
export default function RegisterYourPropertyScreen() {
  const t = useTexts()
  return (
    <SitePage
      title={t('account.menu.registerProp')}
      url={brandPage('partner')}
      name="RegisterYourPropertyScreen"
      renderRightItem={() => <RumoraNavigationButton type="close" />}
    />
  )
}
