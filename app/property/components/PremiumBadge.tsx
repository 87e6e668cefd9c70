import { StyleSheet } from 'react-native'

import { generateTestLabel } from '@/components/generateTestLabel'
import { linearGradient } from '@/components/linearGradient'
import { RumoraPressable } from '@/components/RumoraPressable'
import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'

/** The name of the brand's best homes, which leads to what they have before others. */
export const PremiumBadge = ({ onPress }: { onPress: () => void }) => (
  <RumoraPressable
    aria-label="Rumora Premium"
    style={styles.badge}
    onPress={onPress}
    {...generateTestLabel('premium-badge')}
  >
    <RumoraText size={10} style={styles.word}>
      RUMORA
    </RumoraText>
    <RumoraText size={12} bold style={styles.word}>
      PREMIUM
    </RumoraText>
  </RumoraPressable>
)

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 40,
    borderRadius: Layout.baseRadius,
    ...linearGradient('90deg, #B5832B, #D9AA4F'),
  },
  word: { color: Colors.white },
})
