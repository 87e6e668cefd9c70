import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import type { SaleQuery } from '@/forsale/routes'
import { BuyFields } from '@/forsale/shared/BuyFields'
import { findSaleHome } from '@/forsale/shared/findSaleHome'
import { readSaleLink } from '@/forsale/shared/saleResultsUrl'
import type { BuySellSearchParams } from '@/forsale/types'

interface BuySearchProps {
  /** The parent keeps the search, because the form is removed while the tab for renting is selected. */
  draft?: BuySellSearchParams
  onChange: (draft: BuySellSearchParams) => void
  /** The URL query of results that were reloaded. */
  reloaded?: SaleQuery
}

const anyApartment: BuySellSearchParams = {
  location: null,
  selectedPropertyTypes: ['apartment'],
  selectedUnitTypes: [],
  selectedSellTypes: [],
  selectedPriceTypes: [],
}

/** The search form for homes to buy. */
export default function BuySearch({ draft, onChange, reloaded }: BuySearchProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const search = draft ?? (reloaded ? readSaleLink(reloaded) : anyApartment)
  return (
    <View>
      <BuyFields draft={search} change={changes => onChange({ ...search, ...changes })} chipsStyle={styles.chips} />
      <RumoraButton
        caption={t('searchBox.findBtn')}
        onPress={() => dispatch(findSaleHome(search, 'home'))}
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
