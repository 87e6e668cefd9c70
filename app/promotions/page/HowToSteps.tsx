import { StyleSheet, View } from 'react-native'

import { RumoraCarousel } from '@/components/carousel/RumoraCarousel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { backendText } from '@/core/texts/backendText'
import { useLocale, useTexts } from '@/core/texts/i18n'

import type { PromotionRecord } from '../types'

/** Explains how to use a promotion, one step at a time. */
export function HowToSteps({ steps }: { steps: NonNullable<PromotionRecord['howTos']> }) {
  const t = useTexts()
  const locale = useLocale()
  return (
    <View style={styles.steps}>
      <RumoraText role="heading" size={16} bold style={styles.centred}>
        {t('promotionDetail.howToTitle')}
      </RumoraText>
      <RumoraCarousel title={t('promotionDetail.howToTitle')} height={210} showsPagination={false}>
        {steps.map(({ image_en, text, text_en }, index) => (
          <View key={index} style={styles.step}>
            <RumoraImage source={image_en?.c_smallUrl ?? ''} style={styles.picture} />
            <RumoraText size={18} bold style={styles.number}>
              {`${index + 1}.`}
            </RumoraText>
            <RumoraText numberOfLines={3} style={styles.centred}>
              {backendText({ en: text_en, id: text }, locale)}
            </RumoraText>
          </View>
        ))}
      </RumoraCarousel>
    </View>
  )
}

const styles = StyleSheet.create({
  steps: {
    paddingTop: Layout.baseMargin,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.gray,
  },
  // Leaves space for the arrows at the sides.
  step: {
    flex: 1,
    alignItems: 'center',
    gap: Layout.smallMargin,
    paddingTop: Layout.baseMargin,
    paddingHorizontal: 65,
  },
  picture: { width: '100%', height: 100 },
  number: { color: Colors.rumoraDarkred },
  centred: { textAlign: 'center' },
})
