import { StyleSheet, View } from 'react-native'

import { RumoraText } from '@/components/RumoraText'
import { Colors, Layout } from '@/components/StyleConstants'

interface SectionTitleProps {
  title: string
  subtitle?: string
}

export const SectionTitle = ({ title, subtitle }: SectionTitleProps) => (
  <View style={styles.titles}>
    <RumoraText size={18} bold role="heading">
      {title}
    </RumoraText>
    {subtitle && <RumoraText style={styles.subtitle}>{subtitle}</RumoraText>}
  </View>
)

const styles = StyleSheet.create({
  titles: {
    gap: Layout.tinyMargin,
    paddingTop: Layout.mediumMargin,
    paddingBottom: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
  },
  subtitle: { color: Colors.dimgray },
})
