import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, Layout } from './StyleConstants'

/** Holds the main button at the foot of a screen or sheet, as the last of its children; the page scrolls above it. */
export function BottomBar({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return <View style={[styles.bar, style]}>{children}</View>
}

const styles = StyleSheet.create({
  bar: {
    gap: Layout.smallMargin,
    paddingTop: Layout.smallMargin,
    paddingBottom: Layout.baseMargin,
    paddingHorizontal: Layout.baseMargin,
    borderTopWidth: 1,
    borderColor: Colors.lightGray,
    backgroundColor: Colors.white,
  },
})
