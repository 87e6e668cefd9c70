import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { BreathingView } from '@/platform/breathing'

import { Colors, Layout } from './looks/StyleConstants'
import { useReducedMotion } from './useReducedMotion'

/** A grey placeholder for content that is loading. Its style sets the size. */
export function GreyBlock({ style }: { style: StyleProp<ViewStyle> }) {
  const Block = useReducedMotion() ? View : BreathingView
  return <Block style={[styles.block, style]} />
}

const styles = StyleSheet.create({
  block: { borderRadius: Layout.baseRadius, backgroundColor: Colors.bgGray },
})
