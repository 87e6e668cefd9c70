import type { ComponentType, ReactNode } from 'react'
import type { PressableProps as AllProps } from 'react-native'

export interface PressableProps extends Omit<AllProps, 'children' | 'hitSlop'> {
  children?: ReactNode
  /** How far around itself it can be hit. */
  hitSlop?: number
}

export type Pressable = ComponentType<PressableProps>
