import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

export const HotelSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <RumoraText role="heading" size={18} bold>
      {title}
    </RumoraText>
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: { gap: Layout.smallMargin, padding: Layout.baseMargin },
})
