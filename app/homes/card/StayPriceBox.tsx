import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { formatPrice } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useTexts } from '@/core/texts/i18n'

import type { PropertyRecord } from '../types'
import { hasPrice, homePrices, stayTypes } from './stayPrices'

const stayTypeNames = { daily: 'common.Daily', monthly: 'common.Monthly', yearly: 'common.Yearly' } as const

/** Lists the prices of a home for a night, a month and a year, or says that the home is rented out. */
export function StayPriceBox({ home }: { home: PropertyRecord }) {
  const t = useTexts()
  const currency = useCurrency()
  const prices = homePrices(home)
  if (!hasPrice(prices)) {
    return (
      <RumoraText bold style={styles.rentedOut}>
        {t('propPage.rentedOut')}
      </RumoraText>
    )
  }
  return (
    <View style={styles.box}>
      {stayTypes.map((type, index) => (
        <View key={type} style={[styles.row, index > 0 && styles.line]}>
          <RumoraText>{t(stayTypeNames[type])}</RumoraText>
          <RumoraText bold numberOfLines={1}>
            {prices[type] > 0 ? formatPrice(prices[type], currency) : '-'}
          </RumoraText>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  rentedOut: { color: Colors.rumoraDarkgray },
  box: { paddingHorizontal: Layout.smallMargin, borderRadius: Layout.mediumRadius, backgroundColor: '#F8F8F8' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 30 },
  line: { borderTopWidth: 1, borderColor: Colors.lightGray },
})
