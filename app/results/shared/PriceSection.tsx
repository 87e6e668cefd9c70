import { StyleSheet, View } from 'react-native'

import { Chip } from '@/components/buttons/Chip'
import { Layout } from '@/components/looks/StyleConstants'
import type { StayDurationType } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'

import { FilterSection } from './FilterSection'
import { PriceFields, type PriceRange } from './PriceFields'
import { filterPriceOptions } from './priceRanges'

interface PriceSectionProps {
  stayDurationType: StayDurationType
  price: PriceRange
  onChange: (price: PriceRange) => void
}

export function PriceSection({ stayDurationType, price, onChange }: PriceSectionProps) {
  const t = useTexts()
  return (
    <>
      <FilterSection title={t('searchPage.price')}>
        <View style={styles.bounds}>
          <PriceFields price={price} onChange={onChange} />
        </View>
      </FilterSection>
      <FilterSection role="radiogroup" title={t('searchPage.frequentPriceRange')}>
        <View style={styles.ranges}>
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
        </View>
      </FilterSection>
    </>
  )
}

const styles = StyleSheet.create({
  bounds: { paddingHorizontal: Layout.baseMargin },
  ranges: { flexDirection: 'row', flexWrap: 'wrap', gap: Layout.smallMargin, paddingHorizontal: Layout.baseMargin },
  // Three in a row, unless a text needs more space.
  chip: { minWidth: '31%', justifyContent: 'center', paddingHorizontal: Layout.tinyMargin },
})
