import type { ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A box that fades to half and back once a second, also while the app's own thread is busy. */
export type BreathingView = ComponentType<{ style?: StyleProp<ViewStyle> }>
