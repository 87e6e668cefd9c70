import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { FieldInput } from '@/components/fields/FieldInput'
import { FormFrame } from '@/components/fields/FormFrame'
import { RumoraCheckbox } from '@/components/fields/RumoraCheckbox'
import { RumoraRadioButton } from '@/components/fields/RumoraRadioButton'
import { StarRating } from '@/components/fields/StarRating'
import { RumoraRenderHtml } from '@/components/html/RumoraRenderHtml'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { reasonText } from '@/core/texts/reasonText'
import { toggled } from '@/core/toggled'
import { askUser } from '@/platform/systemQuestion'

import { getBookingDetail } from '../selectors'
import { submitReview } from './staffActions'

const reviewChecklists = {
  good: [
    'myBookings.goodReview.clean',
    'myBookings.goodReview.easy',
    'myBookings.goodReview.inTime',
    'myBookings.goodReview.polite',
    'myBookings.goodReview.expect',
    'myBookings.goodReview.price',
  ],
  bad: [
    'myBookings.badReview.dirty',
    'myBookings.badReview.hard',
    'myBookings.badReview.late',
    'myBookings.badReview.rude',
    'myBookings.badReview.expect',
    'myBookings.badReview.broken',
  ],
} as const

const categoryOf = (rating: number) => (rating > 3 ? 'good' : 'bad')

/** A form for reviewing the check-in, with stars, a list of opinions to tick, and a question about the inventory. */
export default function BookingReview({ data, onSuccess }: ContentProps<'BookingReview'>) {
  const { roomBoy } = data
  const dispatch = useAppDispatch()
  const bookingGenId = useAppSelector(state => getBookingDetail(state)?.bookingGenId)
  const t = useTexts()
  const [rating, setRating] = useState(data.rating ?? 0)
  const [checked, setChecked] = useState<string[]>([])
  const [suggestion, setSuggestion] = useState('')
  const [hasInventory, setHasInventory] = useState<boolean>()
  const category = categoryOf(rating)
  const names = reviewChecklists[category]

  function rate(stars: number) {
    if (categoryOf(stars) !== category) {
      setChecked([])
      setSuggestion('')
    }
    setRating(stars)
  }

  async function submit() {
    const reviews = names.map(value => ({ value, checked: checked.includes(value) }))
    const result = await dispatch(submitReview(bookingGenId, { reviews, suggestion, rating }))
    if (result.status === 'success') onSuccess(data.rating ?? 0)
    else askUser({ title: reasonText(result.reason, t, t('alert.failedSubmitReview')) })
  }

  const question = t('myBookings.checkInExp')
  const inventoryQuestion = t('myBookings.inventoryCheckWithStaff')
  return (
    <FormFrame style={styles.form}>
      <RumoraText style={styles.centred}>{question}</RumoraText>
      <StarRating value={rating} onChange={rate} aria-label={question} />
      {roomBoy && <RumoraText style={styles.centred}>{t('bookingReview.roomBoy', { name: roomBoy })}</RumoraText>}

      <View style={styles.section}>
        <RumoraText style={styles.centred}>{inventoryQuestion}</RumoraText>
        <View role="radiogroup" aria-label={inventoryQuestion} style={styles.answers}>
          <RumoraRadioButton
            label={t('common.Yes')}
            selected={hasInventory === true}
            onChange={() => setHasInventory(true)}
            accessibilityLabel="inventory-yes"
          />
          <RumoraRadioButton
            label={t('common.No')}
            selected={hasInventory === false}
            onChange={() => setHasInventory(false)}
            accessibilityLabel="inventory-no"
          />
        </View>
        {hasInventory === false && (
          <View style={styles.notice}>
            <RumoraRenderHtml source={{ html: t('myBookings.inventoryCheckWithStaffAlert') }} />
          </View>
        )}
      </View>

      {rating > 0 && (
        <View style={styles.section}>
          <RumoraText style={styles.centred}>
            {t(category === 'good' ? 'myBookings.askGood' : 'myBookings.askBad')}
          </RumoraText>
          {names.map(name => (
            <RumoraCheckbox
              key={name}
              label={t(name)}
              labelLines={2}
              checked={checked.includes(name)}
              onChange={() => setChecked(toggled(checked, name))}
              accessibilityLabel={name}
            />
          ))}
          {category === 'bad' && (
            <FieldInput
              multiline
              value={suggestion}
              onChangeText={setSuggestion}
              placeholder={t('myBookings.suggestion')}
              aria-label={t('myBookings.suggestion')}
              accessibilityLabel="review-suggestion"
              style={styles.suggestion}
            />
          )}
          <RumoraButton
            caption={t('stay.submit')}
            disabled={!hasInventory}
            onPress={submit}
            accessibilityLabel="submit-review"
          />
        </View>
      )}
    </FormFrame>
  )
}

const styles = StyleSheet.create({
  form: { gap: Layout.smallMargin },
  centred: { textAlign: 'center' },
  section: { gap: Layout.smallMargin, paddingTop: Layout.baseMargin, borderTopWidth: 1, borderColor: Colors.lightGray },
  answers: { flexDirection: 'row', justifyContent: 'center' },
  notice: { padding: Layout.smallMargin, borderRadius: Layout.baseRadius, backgroundColor: Colors.lightergray },
  suggestion: { height: 120 },
})
