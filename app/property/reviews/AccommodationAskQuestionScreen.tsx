import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { FieldInput } from '@/components/fields/FieldInput'
import { Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraScreen } from '@/components/RumoraScreen'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { askQuestion } from '../viewing/leadActions'
import { PlainHeader } from './PlainHeader'
import { stripHtml } from './stripHtml'

/** The form to ask a question about the home whose page is open. */
export default function AccommodationAskQuestionScreen({ route }: ScreenProps<'accommodationAskQuestion'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { isLoadingQnas } = useAppSelector(state => state.accommodationReducer)
  const [question, setQuestion] = useState('')
  const [isSubmitLoading, setIsSubmitLoading] = useState(false)

  async function handleSubmitQuestion() {
    if (question === '') return
    setIsSubmitLoading(true)
    const result = await dispatch(askQuestion({ text: question }))
    setIsSubmitLoading(false)
    if (result.status === 'failed') return DropdownHolder.alert('error', '', result.reason || t('notif.errorTryAgain'))
    DropdownHolder.alert('success', '', t('notif.qnaDone'))
    NavigationService.close(route.key)
  }

  return (
    <RumoraScreen header={<PlainHeader title={t('qnaPage.title')} />} isBusy={isLoadingQnas}>
      <FieldInput
        autoFocus
        multiline
        autoCapitalize="none"
        value={question}
        onChangeText={text => setQuestion(stripHtml(text))}
        placeholder={t('qnaPage.label')}
        aria-label={t('qnaPage.label')}
        editable={!isSubmitLoading}
        accessibilityLabel="question-input"
        style={styles.question}
      />
      <BottomBar>
        <RumoraButton
          caption={t('qnaPage.submit')}
          isLoading={isSubmitLoading}
          onPress={handleSubmitQuestion}
          accessibilityLabel="submit-question-button"
        />
      </BottomBar>
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  question: { flex: 1, padding: Layout.baseMargin, textAlignVertical: 'top' },
})
