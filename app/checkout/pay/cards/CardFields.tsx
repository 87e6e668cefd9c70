import { StyleSheet, View } from 'react-native'

import { maskText } from '@/components/fields/maskText'
import { RumoraTextInput } from '@/components/fields/RumoraTextInput'
import type { useForm } from '@/components/fields/useForm'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useIsForeground } from '@/components/useIsForeground'

import type { CardForm, CardWords } from './card'

type CardFormControl = Pick<ReturnType<typeof useForm<keyof CardForm>>, 'field' | 'leadTo'>

interface CardFieldsProps {
  card: CardForm
  onChange: (change: Partial<CardForm>) => void
  form: CardFormControl
  words: CardWords
  editable?: boolean
}

/** The fields for a card. Browsers can fill them in from saved cards. */
export function CardFields({ card, onChange, form, words, editable = true }: CardFieldsProps) {
  const isForeground = useIsForeground()
  return (
    <View style={styles.fields}>
      <RumoraTextInput
        label={words.number}
        value={card.cardNumber}
        keyboardType="number-pad"
        autoComplete="cc-number"
        maxLength={19}
        editable={editable}
        accessibilityLabel="card-number-input"
        {...form.field('cardNumber', text => onChange({ cardNumber: maskText(text, 'credit-card') }))}
        {...form.leadTo('cardHolder')}
      />
      <RumoraTextInput
        label={words.holder}
        value={card.cardHolder}
        autoComplete="cc-name"
        maxLength={50}
        editable={editable}
        accessibilityLabel="card-name-input"
        {...form.field('cardHolder', cardHolder => onChange({ cardHolder }))}
        {...form.leadTo('expiryDate')}
      />
      <View style={styles.row}>
        <RumoraTextInput
          label={words.expiry}
          value={card.expiryDate}
          keyboardType="number-pad"
          autoComplete="cc-exp"
          maxLength={5}
          editable={editable}
          accessibilityLabel="expiry-date-input"
          {...form.field('expiryDate', text =>
            onChange({ expiryDate: maskText(text, 'datetime', { format: 'MM/YY' }) }),
          )}
          {...form.leadTo('cvv')}
        />
        <CvvField cvv={card.cvv} onChange={cvv => onChange({ cvv })} form={form} words={words} editable={editable} />
      </View>
      {/* Hides the card data while the phone shows its open apps. */}
      {!isForeground && <View style={styles.cover} />}
    </View>
  )
}

interface CvvFieldProps extends Pick<CardFieldsProps, 'form' | 'words' | 'editable'> {
  cvv: string
  onChange: (cvv: string) => void
}

export function CvvField({ cvv, onChange, form, words, editable }: CvvFieldProps) {
  return (
    <RumoraTextInput
      label={words.cvv}
      value={cvv}
      keyboardType="number-pad"
      autoComplete="cc-csc"
      secureTextEntry
      maxLength={3}
      editable={editable}
      accessibilityLabel="cvv-input"
      {...form.field('cvv', onChange)}
    />
  )
}

const styles = StyleSheet.create({
  fields: { gap: Layout.baseMargin },
  row: { flexDirection: 'row', gap: Layout.baseMargin },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white },
})
