import { Divider } from '@/components/Divider'
import type { StayDurationType } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'
import type { SortType } from '@/search/types'

import type { PriceRange } from './PriceFields'
import { PriceSection } from './PriceSection'
import { RadioSection } from './RadioSection'
import { sortTypes } from './sortTypes'

interface SortAndPriceProps {
  stayDurationType: StayDurationType
  sortType: SortType
  selectedPrice: PriceRange
  onChange: (choice: { sortType: SortType } | { selectedPrice: PriceRange }) => void
}

/** The settings that all filter panels share: the sort order and the price. */
export function SortAndPrice({ stayDurationType, sortType, selectedPrice, onChange }: SortAndPriceProps) {
  const t = useTexts()
  return (
    <>
      <RadioSection
        title={t('searchPage.sortBy')}
        choices={sortTypes.map(({ value, label }) => ({ value, text: t(label) }))}
        selected={sortType}
        onSelect={choice => onChange({ sortType: choice })}
        accessibilityLabel="sort"
      />
      <Divider size="medium" />
      <Divider size="tiny" color="#DDDDDD" />
      <PriceSection
        stayDurationType={stayDurationType}
        price={selectedPrice}
        onChange={price => onChange({ selectedPrice: price })}
      />
    </>
  )
}
