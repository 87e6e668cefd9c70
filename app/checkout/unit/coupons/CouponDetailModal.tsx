import { ScrollView, StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

/** The terms of a coupon. */
export default function CouponDetailModal({ code, tnc = [] }: ContentProps<'CouponDetail'>) {
  const t = useTexts()
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.code}>
        <RumoraText size={18} bold numberOfLines={1}>
          {code}
        </RumoraText>
      </View>
      <RumoraText role="heading" size={16} bold>
        {t('paymentPage.coupon.tnc')}
      </RumoraText>
      {tnc.map((term, index) => (
        <RumoraText key={term}>
          {index + 1}. {term}
        </RumoraText>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { gap: Layout.smallMargin, padding: Layout.baseMargin },
  code: {
    alignItems: 'center',
    justifyContent: 'center',
    height: Layout.controlHeight,
    marginBottom: Layout.smallMargin,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: Layout.baseRadius,
    borderColor: Colors.dimgray,
  },
})
