import { StyleSheet } from 'react-native'

import { withAccount } from '@/account/shared/withAccount'
import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraList } from '@/components/lists/RumoraList'
import { Layout } from '@/components/looks/StyleConstants'
import { MessageView } from '@/components/MessageView'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { fetchQnas } from '../record/requests'
import { QuestionRow } from './QuestionRow'
import { showReportMenu } from './report'

/** Lists what guests have asked about the home whose page is open. */
export default function AccommodationQnaListScreen({ route }: ScreenProps<'accommodationQnaListScreen'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { accommodationData, qnas, isLoadingQnas, qnasError } = useAppSelector(state => state.accommodationReducer)

  function ask() {
    if (NavigationService.navigate('accommodationQnaList', { screen: 'accommodationAskQuestion' }))
      route.params?.handleTriggerQnaAnalytics?.()
  }

  return (
    <RumoraScreen
      header={
        <RumoraHeader title={t('qnaPage.listTitle')} renderRightItem={() => <RumoraNavigationButton type="close" />} />
      }
    >
      <RumoraList
        data={qnas}
        isLoading={isLoadingQnas && qnas.length === 0}
        error={qnasError}
        onRetry={() => dispatch(fetchQnas())}
        listHeaderComponent={
          <RumoraText role="heading" size={18} bold style={styles.name}>
            {accommodationData?.name}
          </RumoraText>
        }
        renderRow={({ item }) => (
          <QuestionRow
            question={item}
            showReportMenu={() => dispatch(showReportMenu({ from: 'qna', author: item.user.name, text: item.text }))}
          />
        )}
        renderEmptyList={() => <MessageView icon="chatbubbles-outline" message={`${t('propPage.qna.noQuestions')}.`} />}
      />
      <BottomBar>
        <RumoraButton
          caption={t('propPage.qna.ask')}
          onPress={() => dispatch(withAccount(ask))}
          accessibilityLabel="ask-question-button"
        />
      </BottomBar>
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({ name: { padding: Layout.baseMargin } })
