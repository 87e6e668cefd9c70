import { useNavigation } from '@react-navigation/native'
import { useDeferredValue, useEffect, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Layout } from '@/components/looks/StyleConstants'
import { PickerScreen } from '@/components/screens/PickerScreen'
import type { ScreenProps } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'

import { BuyFields } from '../shared/BuyFields'
import { findSaleHome } from '../shared/findSaleHome'
import { readDraft, toDraftQuery } from '../shared/saleResultsUrl'

/** The search form for homes to buy. */
export default function BuySellSearchModal({ route: { params } }: ScreenProps<'buySellSearchModal'>) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { blacklist = [], selectedPropertyTypes } = params ?? {}
  const listed = useAppSelector(state => state.buySellReducer.searchList)
  const [draft, setDraft] = useState(() =>
    // The parameter may come from the URL, so unknown values are ignored.
    selectedPropertyTypes === 'apartment'
      ? { ...listed, selectedPropertyTypes: ['apartment'] }
      : (readDraft(params ?? {}) ?? listed),
  )
  const navigation = useNavigation()
  // Keeps the form in the URL, so that a browser reload restores it.
  useEffect(() => navigation.setParams(toDraftQuery(draft)), [navigation, draft])
  // Renders the fields after the first frame, so that the screen opens without a delay.
  const isBuilt = useDeferredValue(true, false)

  return (
    <PickerScreen title={t('searchBox.title')}>
      {isBuilt && (
        <>
          <ScrollView contentContainerStyle={styles.page}>
            <BuyFields
              draft={draft}
              change={changes => setDraft(before => ({ ...before, ...changes }))}
              hidden={blacklist}
            />
          </ScrollView>
          <BottomBar>
            <RumoraButton
              caption={t('searchBox.findBtn')}
              onPress={() => dispatch(findSaleHome(draft, 'form', !blacklist.includes('destination')))}
              accessibilityLabel="submit-search-button"
            />
          </BottomBar>
        </>
      )}
    </PickerScreen>
  )
}

const styles = StyleSheet.create({
  page: { padding: Layout.baseMargin },
})
