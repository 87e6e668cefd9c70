import type { ComponentType, ReactNode } from 'react'
import type { PressableProps as AllProps } from 'react-native'

export interface PressableProps extends Omit<AllProps, 'children' | 'hitSlop'> {
  children?: ReactNode
  /** How far the touch area extends beyond the element on each side. */
  hitSlop?: number
  /**
   * Turns the control into a link with this URL in browsers, so that it can be opened in a new tab. A normal click
   * still calls `onPress`.
   */
  url?: string
}

export type Pressable = ComponentType<PressableProps>
