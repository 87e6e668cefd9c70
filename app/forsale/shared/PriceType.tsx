import { StyleSheet } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

/** A label that tells whether the price is fixed or negotiable. */
export function PriceType({ isFixed }: { isFixed: boolean }) {
  const t = useTexts()
  return (
    <RumoraText size={12} numberOfLines={1} style={[styles.pill, isFixed && styles.fixed]}>
      {t(isFixed ? 'buySell.fixed' : 'buySell.negotiable')}
    </RumoraText>
  )
}

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.mediumRadius,
    overflow: 'hidden',
    backgroundColor: '#FFE2B7',
    color: Colors.rumoraDarkgray,
    lineHeight: 20,
  },
  fixed: { backgroundColor: '#EFEFEF' },
})
