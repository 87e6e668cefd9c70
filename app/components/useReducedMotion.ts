import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'

let isReduced = false
void AccessibilityInfo.isReduceMotionEnabled().then(isEnabled => (isReduced = isEnabled))
AccessibilityInfo.addEventListener('reduceMotionChanged', isEnabled => (isReduced = isEnabled))

/** Whether the user has asked the device to reduce motion. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced)

function subscribe(listener: () => void) {
  const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', listener)
  return () => subscription.remove()
}
