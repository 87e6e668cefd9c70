import { StyleSheet, View } from 'react-native'

import { RumoraTextbox } from '@/components/fields/RumoraTextbox'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import type { AppliedFilter } from '@/search/types'

export type PriceRange = AppliedFilter['selectedPrice']

interface PriceFieldsProps {
  price: PriceRange
  onChange: (price: PriceRange) => void
}

/** Text fields for the lowest and the highest price, in rupiah. */
export function PriceFields({ price, onChange }: PriceFieldsProps) {
  const t = useTexts()
  const [lowest, highest] = price
  return (
    <View style={styles.bounds}>
      <PriceInput
        placeholder={t('searchPage.lowestPrice')}
        amount={lowest}
        onChange={amount => onChange([amount, highest])}
        accessibilityLabel="lowest-price-input"
      />
      <PriceInput
        placeholder={t('searchPage.highestPrice')}
        amount={highest}
        onChange={amount => onChange([lowest, amount])}
        accessibilityLabel="highest-price-input"
      />
    </View>
  )
}

interface PriceInputProps {
  placeholder: string
  /** 0 means that there is no limit. */
  amount: number
  onChange: (amount: number) => void
  accessibilityLabel: string
}

const PriceInput = ({ placeholder, amount, onChange, accessibilityLabel }: PriceInputProps) => (
  <RumoraTextbox
    value={amount > 0 ? String(amount) : ''}
    placeholder={placeholder}
    maskType="money"
    inputMode="numeric"
    // JavaScript cannot store longer numbers exactly.
    maxLength={15}
    selectTextOnFocus
    onChangeText={text => onChange(Number(text.replace(/\D/g, '')))}
    containerStyle={styles.bound}
    textInputStyle={styles.amount}
    accessibilityLabel={accessibilityLabel}
  >
    <RumoraText size={12} style={styles.currency}>
      IDR
    </RumoraText>
  </RumoraTextbox>
)

const styles = StyleSheet.create({
  bounds: { flexDirection: 'row', gap: Layout.baseMargin },
  bound: { flex: 1, marginBottom: 0 },
  amount: { paddingHorizontal: 0 },
  currency: { color: Colors.dimgray },
})
