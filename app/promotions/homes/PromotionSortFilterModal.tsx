import { useState } from 'react'

import type { StayDurationType } from '@/core/constants'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { FilterPanel } from '@/results/shared/FilterPanel'
import { RadioSection } from '@/results/shared/RadioSection'
import { SortAndPrice } from '@/results/shared/SortAndPrice'

import type { HomeChoices } from '../types'
import { anyPromotedHome } from './filter'
import { PROVIDERS, SELL_TYPES } from './filterOptions'

interface PromotionSortFilterModalProps {
  stayDurationType: StayDurationType
  onSuccess: (choices: HomeChoices) => void
}

/** A sheet for sorting and filtering the homes of a promotion. */
export default function PromotionSortFilterModal({ stayDurationType, onSuccess }: PromotionSortFilterModalProps) {
  const t = useTexts()
  const filter = useAppSelector(state => state.promotionReducer.specialAccommodationsFilter)
  const [choices, setChoices] = useState<HomeChoices>(() => homeChoicesOf(filter ?? anyPromotedHome))
  const change = (changes: Partial<HomeChoices>) => setChoices({ ...choices, ...changes })

  return (
    <FilterPanel onApply={() => onSuccess(choices)} onClear={() => setChoices(anyPromotedHome)}>
      <SortAndPrice
        stayDurationType={stayDurationType}
        sortType={choices.sortType}
        selectedPrice={choices.selectedPrice}
        onChange={change}
      />
      <RadioSection
        title={t('searchPage.furnishType')}
        choices={SELL_TYPES.map(({ value, text }) => ({ value, text: t(text) }))}
        selected={choices.selectedSellType}
        onSelect={selectedSellType => change({ selectedSellType })}
        accessibilityLabel="sell-type"
      />
      <RadioSection
        title={t('searchPage.provider')}
        choices={PROVIDERS.map(({ value, text }) => ({ value, text: t(text) }))}
        selected={choices.selectedProvider}
        onSelect={selectedProvider => change({ selectedProvider })}
        accessibilityLabel="provider"
      />
    </FilterPanel>
  )
}

const homeChoicesOf = ({ sortType, selectedPrice, selectedProvider, selectedSellType }: HomeChoices): HomeChoices => ({
  sortType,
  selectedPrice,
  selectedProvider,
  selectedSellType,
})
