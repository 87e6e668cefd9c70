import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { linearGradient } from '@/components/looks/linearGradient'
import { Layout } from '@/components/looks/StyleConstants'

interface RibbonProps {
  /** The gradient from left to right, such as "#FF7A00, #FDA700". */
  colors: string
  /** Must set `top`, the position of the ribbon on the card. */
  style: StyleProp<ViewStyle>
  children: ReactNode
}

/** A ribbon folded around the left edge of a card. */
export const Ribbon = ({ colors, style, children }: RibbonProps) => (
  <View style={[styles.ribbon, linearGradient(`90deg, ${colors}`), style]}>
    <View style={styles.fold} />
    {children}
  </View>
)

const OVERHANG = 7

const styles = StyleSheet.create({
  ribbon: {
    position: 'absolute',
    left: -OVERHANG,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.tinyMargin,
    height: 25,
    paddingHorizontal: Layout.smallMargin,
    borderTopRightRadius: Layout.baseRadius,
    borderBottomRightRadius: Layout.baseRadius,
  },
  fold: {
    position: 'absolute',
    top: -Layout.tinyMargin,
    left: 0,
    borderLeftWidth: OVERHANG,
    borderBottomWidth: Layout.tinyMargin,
    borderLeftColor: 'transparent',
    borderBottomColor: '#B71E2B',
  },
})
