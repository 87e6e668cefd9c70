import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraFloatingModal } from '@/components/overlays/RumoraFloatingModal'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

/** A coloured label beside a price. Pressing it opens an explanation. */
export function Badge({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <RumoraPressable
      {...generateTestLabel('explain-button')}
      hitSlop={10}
      onPress={onPress}
      style={[styles.badge, { backgroundColor: color }]}
    >
      <Icon name="information-circle-outline" size={15} color={Colors.black} />
      <RumoraText size={12}>{text}</RumoraText>
    </RumoraPressable>
  )
}

type Explanation = 'nonRefundInfo' | 'taxInfo' | 'promoInfo'

const EXPLANATION_TITLE = 'price-explanation'

/** Explains a part of a price in a small dialog. */
export const explain = (subject: Explanation) =>
  RumoraFloatingModal.show({
    content: <ExplanationCard subject={subject} />,
    titleId: EXPLANATION_TITLE,
    backdropPressToClose: true,
    style: styles.card,
    contentStyle: styles.asHighAsItsText,
  })

function ExplanationCard({ subject }: { subject: Explanation }): ReactNode {
  const t = useTexts()
  const color = subject === 'nonRefundInfo' ? Colors.rumoraDarkred : Colors.black
  return (
    <View style={styles.explained}>
      <View style={styles.explainedTitle}>
        <Icon name="information-circle-outline" size={Layout.smallIconSize} color={color} />
        <RumoraText id={EXPLANATION_TITLE} role="heading" size={16} bold style={{ color }}>
          {t(`expedia.${subject}.title`)}
        </RumoraText>
      </View>
      <ScrollView style={styles.explainedText}>
        <RumoraText>{t(`expedia.${subject}.desc`)}</RumoraText>
      </ScrollView>
      <RumoraButton
        caption={t('common.Close')}
        noFormatting
        onPress={RumoraFloatingModal.hide}
        accessibilityLabel="close-explanation-button"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Layout.tinyMargin,
    minHeight: 25,
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
  },
  card: { width: 350, maxWidth: '92%', height: 'auto', borderRadius: Layout.largeRadius },
  asHighAsItsText: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' },
  explained: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  explainedTitle: { flexDirection: 'row', alignItems: 'center', gap: Layout.smallMargin },
  explainedText: { maxHeight: 400 },
})
