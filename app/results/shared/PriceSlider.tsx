import { StyleSheet, View } from 'react-native'

import { Slider } from '@/components/fields/Slider'
import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { formatPrice } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useTexts } from '@/core/texts/i18n'
import type { AppliedFilter } from '@/search/types'

import { FilterSection } from './FilterSection'

interface PriceSliderProps {
  /** The ends of the slider. All amounts are in rupiah. */
  bounds: { min: number; max: number; step: number }
  price: AppliedFilter['selectedPrice']
  onChange: (price: AppliedFilter['selectedPrice']) => void
  onDrag: (isDragging: boolean) => void
}

export function PriceSlider({ bounds, price, onChange, onDrag }: PriceSliderProps) {
  const t = useTexts()
  const currency = useCurrency()
  const textOf = (amount: number) => formatPrice(amount, currency)
  const [lowest, highest] = price
  return (
    <FilterSection title={t('searchPage.price')}>
      <View style={styles.slider}>
        <Slider
          {...bounds}
          values={price}
          onChange={([low = lowest, high = highest]) => onChange([low, high])}
          onDrag={onDrag}
          labels={[t('searchPage.lowestPrice'), t('searchPage.highestPrice')]}
          textOf={textOf}
        />
        <View style={styles.ends}>
          <RumoraText>{textOf(lowest)}</RumoraText>
          <RumoraText>{`${textOf(highest)}${highest === bounds.max ? ' +' : ''}`}</RumoraText>
        </View>
      </View>
    </FilterSection>
  )
}

const styles = StyleSheet.create({
  slider: { paddingHorizontal: Layout.baseMargin },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
})
