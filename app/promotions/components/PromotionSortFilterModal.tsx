import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { Layout } from '@/components/StyleConstants'
import { PROVIDERS, SELL_TYPES, type StayDurationType } from '@/core/constants'
import { useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { ApplyBar } from '@/results/shared/ApplyBar'
import { RadioSection } from '@/results/shared/RadioSection'
import { SortAndPrice } from '@/results/shared/SortAndPrice'
import { useKeyboardGone } from '@/results/shared/useKeyboardGone'

import { anyPromotedHome } from '../filter'
import type { HomeChoices } from '../types'

interface PromotionSortFilterModalProps {
  stayDurationType: StayDurationType
  onSuccess: (choices: HomeChoices) => void
}

/** Chooses how the homes of a promotion are sorted and filtered. The opener applies the choice. */
export default function PromotionSortFilterModal({ stayDurationType, onSuccess }: PromotionSortFilterModalProps) {
  const t = useTexts()
  const filter = useAppSelector(state => state.promotionReducer.specialAccommodationsFilter)
  const [choices, setChoices] = useState<HomeChoices>(() => choicesOf(filter ?? anyPromotedHome))
  const keyboardGone = useKeyboardGone()
  const change = (changes: Partial<HomeChoices>) => setChoices({ ...choices, ...changes })

  async function apply() {
    await keyboardGone()
    onSuccess(choices)
  }

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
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
      </ScrollView>
      <ApplyBar
        caption={t('searchPage.applyFilter')}
        onApply={apply}
        onClear={() => setChoices(choicesOf(anyPromotedHome))}
        accessibilityLabel="apply-filter-button"
      />
    </>
  )
}

const choicesOf = ({ sortType, selectedPrice, selectedProvider, selectedSellType }: HomeChoices): HomeChoices => ({
  sortType,
  selectedPrice,
  selectedProvider,
  selectedSellType,
})

const styles = StyleSheet.create({
  content: { paddingBottom: Layout.baseMargin },
})
