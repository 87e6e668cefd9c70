import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Layout } from '@/components/looks/StyleConstants'

/** A small label. `style` sets the background colour. */
export const Tag = ({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.tag, style]}>{children}</View>
)

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: 25,
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
  },
})
