import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { backendText } from '@/core/texts/backendText'
import { useLocale, useTexts } from '@/core/texts/i18n'
import clipboard from '@/images/promotion/clipboardtext.svg'
import { Picture } from '@/platform/picture'

import type { PromotionRecord } from '../types'

export function PromotionTermsAndConditions({ promotion: { tcs = [] } }: { promotion: PromotionRecord }) {
  const t = useTexts()
  const locale = useLocale()
  if (tcs.length === 0) return null
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Picture source={clipboard} style={styles.icon} />
        <RumoraText role="heading" bold style={styles.title}>
          {t('promotionDetail.tnc')}
        </RumoraText>
      </View>
      {tcs.map(({ text, text_en, bold }, index) => (
        <View key={index} style={styles.term}>
          <RumoraText style={styles.number}>{`${index + 1}.`}</RumoraText>
          <RumoraText bold={bold} style={styles.text}>
            {backendText({ en: text_en, id: text }, locale)}
          </RumoraText>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: Layout.smallMargin,
    margin: Layout.baseMargin,
    paddingBottom: Layout.baseMargin,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    height: 50,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  icon: { width: 26, height: 26 },
  title: { color: Colors.rumoraDarkgray },
  term: { flexDirection: 'row', gap: Layout.smallMargin },
  number: { minWidth: 15 },
  text: { flex: 1 },
})
