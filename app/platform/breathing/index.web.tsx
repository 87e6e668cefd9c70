import { View, type ViewStyle } from 'react-native'

import type { BreathingView as Box } from './types'

export const BreathingView: Box = ({ style }) => <View aria-hidden style={[style, breath]} />

const breath = {
  animationKeyframes: { from: { opacity: 1 }, to: { opacity: 0.5 } },
  animationDuration: '0.5s',
  animationTimingFunction: 'ease-in-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as ViewStyle
