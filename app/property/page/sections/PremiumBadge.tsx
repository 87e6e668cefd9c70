import { StyleSheet } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { linearGradient } from '@/components/looks/linearGradient'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

/** The badge of a premium home. Pressing it scrolls to the section about premium homes. */
export function PremiumBadge({ onPress }: { onPress: () => void }) {
  const t = useTexts()
  return (
    <RumoraPressable style={styles.badge} hitSlop={2} onPress={onPress} {...generateTestLabel('premium-badge')}>
      <RumoraText size={10} style={styles.word}>
        {t('propertyPage.brand')}
      </RumoraText>
      <RumoraText size={12} bold style={styles.word}>
        {t('propertyPage.premium')}
      </RumoraText>
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 40,
    borderRadius: Layout.baseRadius,
    ...linearGradient('90deg, #B5832B, #D9AA4F'),
  },
  word: { color: Colors.black },
})
