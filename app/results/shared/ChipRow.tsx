import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'

/** A horizontally scrolling row of chips. */
export const ChipRow = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.chips}
  >
    {children}
  </ScrollView>
)

const styles = StyleSheet.create({
  chips: { gap: Layout.smallMargin, paddingVertical: Layout.tinyMargin, paddingHorizontal: Layout.baseMargin },
})
