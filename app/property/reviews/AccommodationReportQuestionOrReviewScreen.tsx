import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { FieldInput } from '@/components/fields/FieldInput'
import { FormFrame } from '@/components/fields/FormFrame'
import { RumoraRadioButton } from '@/components/fields/RumoraRadioButton'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { isBlank } from '@/core/checks'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { PlainHeader } from './PlainHeader'
import { reportReview } from './report'

const reasons = ['opt1', 'opt2', 'opt3'] as const

/** The form to report a question or a review to customer service. */
export default function AccommodationReportQuestionOrReviewScreen(
  props: ScreenProps<'accommodationReportQuestionOrReview'>,
) {
  const { route } = props
  const t = useTexts()
  const dispatch = useAppDispatch()
  const [selectedOption, setSelectedOption] = useState<(typeof reasons)[number]>()
  const [othersOption, setOthersOption] = useState('')
  const [isSubmitLoading, setIsSubmitLoading] = useState(false)
  const isOther = selectedOption === 'opt3'
  const isIncomplete = selectedOption === undefined || (isOther && isBlank(othersOption))

  async function submit() {
    if (selectedOption === undefined) return
    setIsSubmitLoading(true)
    const reason = t(`reportPage.${selectedOption}`)
    const isSent = await dispatch(
      reportReview(route.params.reported, isOther ? `${reason}: ${othersOption.trim()}` : reason),
    )
    setIsSubmitLoading(false)
    if (!isSent) return DropdownHolder.alert('error', '', t('notif.errorTryAgain'))
    DropdownHolder.alert('success', '', t('notif.reportDone'))
    NavigationService.close(route.key)
  }

  return (
    <RumoraScreen header={<PlainHeader title={t('reportPage.title')} />} isBusy={isSubmitLoading}>
      <FormFrame style={styles.form}>
        <RumoraText role="heading" size={16} bold>
          {t('reportPage.why')}
        </RumoraText>
        {reasons.map(reason => (
          <RumoraRadioButton
            key={reason}
            label={t(`reportPage.${reason}`)}
            selected={selectedOption === reason}
            onChange={() => setSelectedOption(reason)}
            style={styles.reason}
            accessibilityLabel={`report-${reason}`}
          />
        ))}
        {isOther && (
          <FieldInput
            multiline
            autoCapitalize="none"
            value={othersOption}
            onChangeText={setOthersOption}
            placeholder={t('reportPage.inputHere')}
            aria-label={t('reportPage.opt3')}
            accessibilityLabel="report-text-input"
            style={styles.text}
          />
        )}
      </FormFrame>
      <BottomBar>
        <RumoraButton
          caption={t('reportPage.submit')}
          disabled={isIncomplete}
          onPress={submit}
          accessibilityLabel="submit-report-button"
        />
      </BottomBar>
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  form: { gap: Layout.baseMargin },
  reason: { minHeight: 25, margin: 0 },
  text: {
    height: 70,
    padding: Layout.smallMargin,
    borderWidth: 1,
    borderRadius: Layout.baseRadius,
    borderColor: Colors.gray,
    textAlignVertical: 'top',
  },
})
