import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { getPromotionURL } from '@/core/links/urls'
import { NavigationService } from '@/core/navigation'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay } from '@/core/time/day'
import discount from '@/images/promotion/discountshape.svg'
import { Picture } from '@/platform/picture'

import type { PromotionBanner } from '../selectors'

/** A banner that opens the page of a promotion, if it has one. */
export function PromotionCard({ promotion }: { promotion: PromotionBanner }) {
  const t = useTexts()
  const locale = useLocale()
  const { _id, title, image, link = '', formattedTimeEnd } = promotion
  const promotionURL = getPromotionURL(link)
  return (
    <RumoraPressable
      onPress={() => promotionURL && NavigationService.navigate('promotionDetail', { promotionURL })}
      pressedOpacity={0.8}
      style={styles.card}
      {...generateTestLabel(`promotion-${_id}`)}
    >
      <RumoraImage source={image.url} style={styles.picture} />
      <View style={styles.foot}>
        <Picture source={discount} style={styles.icon} />
        <RumoraText size={12} bold numberOfLines={1} style={styles.title}>
          {title}
        </RumoraText>
        {formattedTimeEnd && (
          <RumoraText size={10} style={styles.until}>
            {t('promotion.until', { date: formatDay(formattedTimeEnd.slice(0, 8), locale) })}
          </RumoraText>
        )}
      </View>
    </RumoraPressable>
  )
}

PromotionCard.footHeight = 45

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: Layout.largeRadius, backgroundColor: Colors.white, overflow: 'hidden' },
  picture: {
    width: '100%',
    height: 'auto',
    flex: 1,
    borderRadius: Layout.largeRadius,
    backgroundColor: Colors.bgGray,
  },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: PromotionCard.footHeight,
    paddingHorizontal: Layout.baseMargin,
  },
  icon: { width: 15, height: 15 },
  title: { flex: 1, color: Colors.rumoraDarkred },
  until: {
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.largeRadius,
    backgroundColor: Colors.rumoraBackgroundRed,
    color: Colors.rumoraDarkred,
    lineHeight: 20,
  },
})
