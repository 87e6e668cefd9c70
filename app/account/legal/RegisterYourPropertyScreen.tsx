import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { brandPage } from '@/core/links/address'
import { useTexts } from '@/core/texts/i18n'

import { SitePage } from './SitePage'

/** The site's page on which owners offer their homes. */
export default function RegisterYourPropertyScreen() {
  const t = useTexts()
  return (
    <SitePage
      title={t('account.menu.registerProp')}
      address={brandPage('partner')}
      name="RegisterYourPropertyScreen"
      renderRightItem={() => <RumoraNavigationButton type="close" />}
    />
  )
}
