import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/RumoraButton'
import { Layout } from '@/components/StyleConstants'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { BuyFields } from '@/forsale/shared/BuyFields'
import { findSaleHome } from '@/forsale/shared/findSaleHome'
import type { SearchLocation } from '@/search/types'

interface BuySearchProps {
  /** Kept by the opener, for this tab forgets its choices when it closes. */
  location: SearchLocation | null
  onSelectLocation: (location: SearchLocation | null) => void
}

/** Puts a search for a home to buy together. */
export default function BuySearch({ location, onSelectLocation }: BuySearchProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const [choices, setChoices] = useState({
    selectedPropertyTypes: ['apartment'],
    selectedUnitTypes: [] as string[],
    selectedSellTypes: [] as string[],
    selectedPriceTypes: [] as string[],
  })
  const draft = { ...choices, location }
  return (
    <View>
      <BuyFields
        draft={draft}
        change={({ location: chosen, ...changes }) => {
          if (chosen !== undefined) onSelectLocation(chosen)
          setChoices(before => ({ ...before, ...changes }))
        }}
        chipsStyle={styles.chips}
      />
      <RumoraButton
        caption={t('searchBox.findBtn')}
        onPress={() => dispatch(findSaleHome(draft, 'home'))}
        style={styles.find}
        accessibilityLabel="submit-search-button"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  // As close as those of a home to rent, which stand on the tab beside it.
  chips: { gap: 0 },
  find: { marginTop: Layout.baseMargin },
})
