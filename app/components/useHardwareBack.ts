import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import { onHardwareBack } from '@/platform/hardwareBack'

/**
 * For screens: calls the handler when the user goes back, while the screen is in front and `isOn`. The handler returns
 * whether it has handled the step.
 */
export function useHardwareBack(handler: () => boolean, isOn = true) {
  const isFocused = useIsFocused()
  useBackOverScreens(handler, isOn && isFocused)
}

/** Like `useHardwareBack`, but for overlays such as sheets and questions, which belong to no screen. */
export function useBackOverScreens(handler: () => boolean, isOn = true) {
  const handle = useEffectEvent(handler)
  useEffect(() => (isOn ? onHardwareBack(() => handle()) : undefined), [isOn])
}
