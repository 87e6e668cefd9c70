import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { DocumentView } from '@/components/screens/DocumentView'
import { envConfig } from '@/core/environment'
import type { ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

export default function BuySellTermsConditionsScreen({ route: { params } }: ScreenProps<'buySellTermsConditions'>) {
  const t = useTexts()
  const title = t('buySell.terms')
  const closeButton =
    params?.isModal === false
      ? { renderLeftItem: () => <RumoraNavigationButton /> }
      : { renderRightItem: () => <RumoraNavigationButton type="close" /> }
  return (
    <RumoraScreen header={<RumoraHeader title={title} {...closeButton} />} extendsToBottom={Layout.isIOS}>
      <DocumentView title={title} url={envConfig.BUY_SELL_TERMS} />
    </RumoraScreen>
  )
}
