import type { ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A box that fades in and out once a second, even while the app's JavaScript is busy. */
export type BreathingView = ComponentType<{ style?: StyleProp<ViewStyle> }>
