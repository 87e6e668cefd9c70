import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, Layout } from './looks/StyleConstants'

/** The bar with the main button at the bottom of a screen or sheet. Place it after the scrolling content. */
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
