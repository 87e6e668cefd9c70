import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, Layout } from './looks/StyleConstants'

/**
 * A bar at the bottom of a screen or sheet, for its main button. Place it after the content, which scrolls above it.
 */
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
