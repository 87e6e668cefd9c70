import { StyleSheet, View } from 'react-native'

import { Chip } from '@/components/Chip'
import { RumoraText } from '@/components/RumoraText'
import { RumoraTextbox } from '@/components/fields/RumoraTextbox'
import { Colors, Layout } from '@/components/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import { Money } from '@/core/money'
import type { AppliedFilter, StayDurationType } from '@/search/types'

import { filterPriceOptions } from './filterChoices'
import { FilterSection } from '../../shared/FilterSection'
import { Thirds } from './Thirds'

type PriceRange = AppliedFilter['selectedPrice']

interface PriceSectionProps {
  stayDurationType: StayDurationType
  price: PriceRange
  onChange: (price: PriceRange) => void
}

export function PriceSection({ stayDurationType, price, onChange }: PriceSectionProps) {
  const t = useTexts()
  const [lowest, highest] = price
  return (
    <>
      <FilterSection title={t('searchPage.price')}>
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
      </FilterSection>
      <FilterSection role="radiogroup" title={t('searchPage.frequentPriceRange')}>
        <Thirds>
          {filterPriceOptions[stayDurationType].map(option => (
            <Chip
              key={option.label}
              role="radio"
              text={t(option.label)}
              isOn={option.price.join() === price.join()}
              onPress={() => onChange(option.price)}
              style={styles.chip}
              accessibilityLabel={option.label}
            />
          ))}
        </Thirds>
      </FilterSection>
    </>
  )
}

interface PriceInputProps {
  placeholder: string
  /** 0 is an open end. */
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
    // More digits than a number can hold would come back as others.
    maxLength={15}
    selectTextOnFocus
    onChangeText={text => onChange(Money.unformat(text))}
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
  bounds: { flexDirection: 'row', gap: Layout.baseMargin, paddingHorizontal: Layout.baseMargin },
  bound: { flex: 1, marginBottom: 0 },
  amount: { paddingHorizontal: 0 },
  currency: { color: Colors.dimgray },
  chip: { justifyContent: 'center', paddingHorizontal: 0 },
})
