import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { BuyFields } from '@/forsale/shared/BuyFields'
import { findSaleHome } from '@/forsale/shared/findSaleHome'
import type { SearchLocation } from '@/search/types'

interface BuySearchProps {
  /** The destination. The parent keeps it, because the form is removed while the tab for renting is selected. */
  location: SearchLocation | null
  onSelectLocation: (location: SearchLocation | null) => void
}

/** The search form for homes to buy. */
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
  // The same spacing as on the tab for homes to rent.
  chips: { gap: 0 },
  find: { marginTop: Layout.baseMargin },
})
