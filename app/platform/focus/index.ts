import { AccessibilityInfo } from 'react-native'

import type { TakeFocus } from './types'

export const takeFocus: TakeFocus = view => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
  return () => undefined
}
