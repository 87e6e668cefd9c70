import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'

import { createListeners } from '@/core/listeners'

let isReduced = false
const listeners = createListeners()

function update(isEnabled: boolean) {
  isReduced = isEnabled
  listeners.call()
}

void AccessibilityInfo.isReduceMotionEnabled().then(update)
AccessibilityInfo.addEventListener('reduceMotionChanged', update)

/** Whether the user has turned on "reduce motion" in the settings of the device. */
export const useReducedMotion = () => useSyncExternalStore(listeners.add, () => isReduced)
