import type { KeyboardEvent } from 'react'
import { Pressable as BrowserPressable, StyleSheet, View, type GestureResponderEvent } from 'react-native'

import { ignoreStrayPresses } from './strayPress'
import type { Pressable as Control, PressableProps } from './types'

ignoreStrayPresses()

/**
 * Adds what the `Pressable` of react-native-web lacks: `hitSlop`, a visible reaction to short presses, and the space
 * key for other controls than buttons.
 */
export const Pressable: Control = ({ hitSlop = 0, address, children, ...props }) => (
  <BrowserPressable {...props} {...{ onKeyDown: pressBySpace, delayPressOut: 100 }} {...linkTo(address, props.onPress)}>
    {hitSlop > 0 && <View style={[StyleSheet.absoluteFill, { margin: -hitSlop - borderOf(props) }]} />}
    {children}
  </BrowserPressable>
)

/** The border of the box, since absolute children are placed inside it. */
function borderOf({ style }: PressableProps) {
  const { borderWidth = 0 } = StyleSheet.flatten(typeof style === 'function' ? style({ pressed: false }) : style) ?? {}
  return borderWidth
}

const linkTo = (address: string | undefined, onPress: PressableProps['onPress']) =>
  address && {
    role: 'link' as const,
    href: address,
    onPress(event: GestureResponderEvent) {
      const { ctrlKey, metaKey, shiftKey } = event as unknown as MouseEvent
      // With these keys the browser opens another tab or window.
      if (ctrlKey || metaKey || shiftKey) return
      event.preventDefault()
      onPress?.(event)
    },
  }

function pressBySpace(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event
  const isOwn = target === currentTarget && /^(checkbox|radio|switch|tab|option)$/.test(currentTarget.role ?? '')
  if (key !== ' ' || !isOwn) return
  event.preventDefault()
  if (!repeat) currentTarget.click()
}
