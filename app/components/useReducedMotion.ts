import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'

let isReduced = false
void AccessibilityInfo.isReduceMotionEnabled().then(isEnabled => (isReduced = isEnabled))
AccessibilityInfo.addEventListener('reduceMotionChanged', isEnabled => (isReduced = isEnabled))

/** Whether the user has turned on "reduce motion" in the settings of the device. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced)

function subscribe(listener: () => void) {
  const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', listener)
  return () => subscription.remove()
}
