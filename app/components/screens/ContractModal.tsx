import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { BottomBar } from '../BottomBar'
import { RumoraButton } from '../buttons/RumoraButton'
import { RumoraNavigationButton } from '../buttons/RumoraNavigationButton'
import { Layout } from '../looks/StyleConstants'
import { RumoraHeader } from '../RumoraHeader'
import { RumoraScreen } from '../RumoraScreen'
import { DocumentView } from './DocumentView'

/** Shows a contract or other terms as a document. With a `callback`, there is a button to continue. */
export default function ContractModal({ route }: ScreenProps<'contractModal'>) {
  const { title, url, callback } = route.params
  const t = useTexts()

  return (
    <RumoraScreen
      header={
        <RumoraHeader
          title={title}
          showLeftItem={false}
          renderRightItem={() => <RumoraNavigationButton type="close" callback={callback} />}
        />
      }
      extendsToBottom={Layout.isIOS && !callback}
    >
      <DocumentView title={title} url={url} />
      {callback && (
        <BottomBar>
          <RumoraButton
            caption={t('common.Continue')}
            onPress={() => NavigationService.goBack() && callback()}
            accessibilityLabel="continue-button"
          />
        </BottomBar>
      )}
    </RumoraScreen>
  )
}
