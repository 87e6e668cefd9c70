import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { FieldInput } from '@/components/fields/FieldInput'
import { RumoraCheckbox } from '@/components/fields/RumoraCheckbox'
import { StarRating } from '@/components/fields/StarRating'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraActionsSheet } from '@/components/overlays/RumoraActionsSheet'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'
import { toggled } from '@/core/toggled'
import { dismissKeyboard } from '@/platform/keyboard'
import { askUser } from '@/platform/systemQuestion'

import { submitReport } from './staffActions'

const complaints = ['late', 'unpolite', 'askingMoney', 'violence', 'refuseChecking', 'dirty', 'others'] as const
const praise = ['clean', 'easy', 'inTime', 'polite', 'expect', 'price'] as const

type Complaint = (typeof complaints)[number]
type StaffOpinion = Complaint | (typeof praise)[number]

const isComplaint = (opinion: StaffOpinion): opinion is Complaint =>
  (complaints as readonly StaffOpinion[]).includes(opinion)

/** A form for rating the staff member with stars, and for choosing what was good or bad. */
export default function ReportRoomboy({ booking, onSuccess }: Omit<ContentProps<'ReportRoomboy'>, 'closeModal'>) {
  const dispatch = useAppDispatch()
  const t = useTexts()
  const [rating, setRating] = useState(0)
  const [checked, setChecked] = useState<StaffOpinion[]>([])
  const [complaint, setComplaint] = useState('')
  const opinions: readonly StaffOpinion[] = rating <= 2 ? complaints : praise

  function rate(stars: number) {
    setChecked([])
    setComplaint('')
    setRating(stars)
    RumoraActionsSheet.snapToIndex(1)
  }

  function toggle(opinion: StaffOpinion) {
    setChecked(toggled(checked, opinion))
    if (opinion === 'others') setComplaint('')
  }

  async function submit() {
    dismissKeyboard()
    if (checked.includes('others') && complaint.trim() === '') return askUser({ title: t('alert.fillOther') })
    const reports = opinions.map(value => ({ value, checked: checked.includes(value) }))
    const result = await dispatch(submitReport(booking, { reports, complaint }))
    if (result.status === 'success') return onSuccess(rating)
    const isIncomplete = result.errorCode === 'insufficientData'
    askUser({
      title: isIncomplete ? t('alert.filledCorrectly') : reasonText(result.reason, t, t('alert.failedSubmitReport')),
    })
  }

  const textOf = (opinion: StaffOpinion) =>
    isComplaint(opinion) ? t(`myBookings.report.${opinion}`) : t(`myBookings.goodReview.${opinion}`)
  const lead = rating <= 2 ? t('myBookings.askBad') : t('myBookings.askGood')
  const question = t('myBookings.checkInExp')
  return (
    <View style={styles.form}>
      <RumoraText role="heading" size={16} bold style={styles.question}>
        {question}
      </RumoraText>
      <StarRating value={rating} onChange={rate} aria-label={question} />
      {rating > 0 && (
        <>
          <RumoraText style={styles.lead}>{lead}</RumoraText>
          {opinions.map(opinion => (
            <RumoraCheckbox
              key={opinion}
              label={textOf(opinion)}
              labelLines={2}
              checked={checked.includes(opinion)}
              onChange={() => toggle(opinion)}
              accessibilityLabel={`report-${opinion}`}
            />
          ))}
          {checked.includes('others') && (
            <FieldInput
              multiline
              value={complaint}
              onChangeText={setComplaint}
              placeholder={t('myBookings.complaint')}
              aria-label={t('myBookings.complaint')}
              accessibilityLabel="report-complaint"
              style={styles.complaint}
            />
          )}
          <RumoraButton caption={t('stay.submit')} onPress={submit} accessibilityLabel="submit-report" />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  form: { padding: Layout.baseMargin, paddingTop: Layout.smallMargin },
  question: { textAlign: 'center' },
  lead: { marginVertical: Layout.smallMargin },
  complaint: {
    height: 120,
    marginBottom: Layout.baseMargin,
    padding: Layout.baseMargin,
    borderWidth: 1,
    borderRadius: Layout.baseRadius,
    borderColor: Colors.gray,
    textAlignVertical: 'top',
  },
})
