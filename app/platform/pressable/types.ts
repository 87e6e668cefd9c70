import type { ComponentType, ReactNode } from 'react'
import type { PressableProps as AllProps } from 'react-native'

export interface PressableProps extends Omit<AllProps, 'children' | 'hitSlop'> {
  children?: ReactNode
  /** The size of the touch area around the element. */
  hitSlop?: number
  /** Makes it a link in the browser, which can open it in another tab. A plain press runs `onPress` all the same. */
  address?: string
}

export type Pressable = ComponentType<PressableProps>
