import type { KeyboardEvent } from 'react'
import { Pressable as BrowserPressable, View } from 'react-native'

import type { Pressable as Control } from './types'

/**
 * The one of react-native-web, which has no `hitSlop`, does not show that it is pressed when that is short, and lets the
 * space key press nothing but buttons.
 */
export const Pressable: Control = ({ hitSlop = 0, children, ...props }) => (
  <BrowserPressable {...props} {...{ onKeyDown: pressBySpace, delayPressOut: 100 }}>
    {hitSlop > 0 && (
      <View style={{ position: 'absolute', top: -hitSlop, right: -hitSlop, bottom: -hitSlop, left: -hitSlop }} />
    )}
    {children}
  </BrowserPressable>
)

function pressBySpace(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event
  const isOwn = target === currentTarget && /^(checkbox|radio|switch|tab|option)$/.test(currentTarget.role ?? '')
  if (key !== ' ' || !isOwn) return
  event.preventDefault()
  if (!repeat) currentTarget.click()
}
