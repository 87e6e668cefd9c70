import { Fragment, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { RumoraTab, TabPage } from '@/components/buttons/RumoraTab'
import { generateTestLabel } from '@/components/generateTestLabel'
import { lazyScreen } from '@/components/lazyScreen'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { updateSearchType } from '@/core/state/actions'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import type { BuySellSearchParams } from '@/forsale/types'
import { firebase } from '@/platform/firebase'

import { RentSearch } from './RentSearch'
import { useHomeSearch } from './useHomeSearch'
import { useReloadedQuery } from './useReloadedQuery'

const BuySearch = lazyScreen(() => import('./BuySearch'), Fragment)

type SearchTab = 'rent' | 'buy'

/** The search box of the home tab, with one tab for renting and one for buying. Each tab keeps its own search. */
export function SearchBox() {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const rentSearch = useHomeSearch()
  const reloadedResults = useReloadedQuery('buySellAccommodationList')
  const reloadedHome = useReloadedQuery('buySellAccommodationDetail')
  const [buyDraft, setBuyDraft] = useState<BuySellSearchParams>()

  function changeTab(tab: SearchTab) {
    if (tab === 'buy') firebase.analytics().logEvent('click_buy_button', { screen_name: 'explore' })
    dispatch(updateSearchType(tab))
  }

  return (
    <View style={styles.box}>
      <RumoraTab<SearchTab>
        selectedTab={reloadedResults || reloadedHome ? 'buy' : 'rent'}
        onChangeTab={changeTab}
        customTabContainerStyle={styles.strip}
        customTab={({ onChangeTab, id, title, isSelected }) => (
          <RumoraPressable
            role="tab"
            aria-selected={isSelected}
            onPress={() => !isSelected && onChangeTab(id)}
            pressedOpacity={1}
            hitSlop={2}
            style={[styles.tab, styles[id], isSelected && styles.selected]}
            {...generateTestLabel(`${id}-tab`)}
          >
            <RumoraText bold={isSelected} style={isSelected ? undefined : styles.quiet}>
              {title.toUpperCase()}
            </RumoraText>
          </RumoraPressable>
        )}
      >
        <TabPage id="rent" title={t('common.Rent')}>
          <View style={styles.page}>
            <RentSearch {...rentSearch} />
          </View>
        </TabPage>
        <TabPage id="buy" title={t('common.Buy')}>
          <View style={styles.page}>
            <BuySearch draft={buyDraft} onChange={setBuyDraft} reloaded={reloadedResults} />
          </View>
        </TabPage>
      </RumoraTab>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { marginTop: Layout.tinyMargin, marginHorizontal: Layout.baseMargin },
  strip: { flexDirection: 'row', alignItems: 'flex-end', height: Layout.controlHeight },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 40, backgroundColor: Colors.bgGray },
  rent: { borderTopLeftRadius: Layout.mediumRadius },
  buy: { borderTopRightRadius: Layout.mediumRadius },
  selected: { height: Layout.controlHeight, backgroundColor: Colors.white },
  quiet: { color: Colors.rumoraDarkgray },
  page: {
    padding: Layout.baseMargin,
    borderBottomLeftRadius: Layout.mediumRadius,
    borderBottomRightRadius: Layout.mediumRadius,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
})
