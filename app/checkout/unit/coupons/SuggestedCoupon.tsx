import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import diskonBanner from '@/images/diskon-banner.svg'
import { Picture } from '@/platform/picture'
import type { PricedRoom } from '@/property/types'

/** The banner that recommends a coupon for a unit. */
export function SuggestedCoupon({ coupon }: { coupon: NonNullable<PricedRoom['suggestionCoupon']> }) {
  const t = useTexts()
  return (
    <View style={styles.banner}>
      <Picture source={diskonBanner} contentFit="cover" style={styles.picture} />
      <RumoraText numberOfLines={1} style={styles.words}>
        {coupon.bannerSlogan}
      </RumoraText>
      <RumoraText size={28} bold numberOfLines={1} style={styles.words}>
        {coupon.bannerDiscountText}
      </RumoraText>
      {coupon.code && (
        <RumoraText size={12} style={styles.code}>
          {`${t('common.promoCode')} `}
          <RumoraText size={12} bold>
            {coupon.code}
          </RumoraText>
        </RumoraText>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  banner: { overflow: 'hidden', gap: Layout.tinyMargin, padding: Layout.baseMargin, borderRadius: Layout.mediumRadius },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  words: { paddingRight: 90, color: Colors.white },
  code: {
    alignSelf: 'flex-start',
    paddingVertical: Layout.tinyMargin,
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.white,
  },
})
