import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'

/** The row of filter chips above the results. */
export const ChipStrip = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.chips}
  >
    {children}
  </ScrollView>
)

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: Colors.white },
  chips: { gap: Layout.smallMargin, paddingVertical: Layout.smallMargin, paddingHorizontal: Layout.baseMargin },
})
