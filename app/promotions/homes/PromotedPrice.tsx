import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import type { StayDurationType } from '@/core/constants'
import { formatPrice } from '@/core/money'
import { useCurrency } from '@/core/state/currency'
import { useTexts } from '@/core/texts/i18n'

import type { PromotedProperty } from '../types'
import { promotedPrice } from './promotedHome'

/** The current and the former price for a night or a month. For a yearly stay, only the current price for a month. */
export function PromotedPrice({ home, period }: { home: PromotedProperty; period: StayDurationType }) {
  const t = useTexts()
  const currency = useCurrency()
  const { price, before } = promotedPrice(home, period)
  if (price === 0) return null
  const unit = {
    daily: `/ ${t('common.Nights', { count: 0 })}`,
    monthly: `/ ${t('common.Months', { count: 0 })}`,
    yearly: `x ${t('common.Months', { count: 12 })}`,
  }[period]
  return (
    <View style={styles.box}>
      {before !== undefined && (
        <RumoraText size={12} style={styles.before}>
          <RumoraText size={12} bold style={styles.struck}>
            {formatPrice(before, currency)}
          </RumoraText>
          {` ${unit}`}
        </RumoraText>
      )}
      <RumoraText numberOfLines={1}>
        <RumoraText size={16} bold>
          {formatPrice(price, currency)}
        </RumoraText>
        {` ${unit}`}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: Layout.mediumRadius,
    backgroundColor: Colors.lightergray,
  },
  before: { color: Colors.rumoraDarkred },
  struck: { color: Colors.rumoraDarkred, textDecorationLine: 'line-through' },
})
