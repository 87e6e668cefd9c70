import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { PriceLines } from '@/components/PriceLines'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import type { PricedRoom } from '@/property/types'

/** The discounts for stays of a minimum length. */
export function SpecialRates({ rates }: { rates: PricedRoom['specialRates'] }) {
  const t = useTexts()
  if (rates.length === 0) return null
  return (
    <View style={styles.section}>
      <RumoraText bold>{`${t('unitDetailPage.discount')}:`}</RumoraText>
      <PriceLines lines={rates.map(({ title, discount }) => ({ label: title, amount: discount }))} />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: Layout.tinyMargin, paddingTop: Layout.baseMargin, borderTopWidth: 1, borderColor: Colors.lightGray },
})
