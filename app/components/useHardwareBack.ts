import { useEffect, useEffectEvent } from 'react'

import { onHardwareBack } from '@/platform/hardwareBack'

/** Asks the handler first when the user goes back, while `isOn`. It returns whether that was all. */
export function useHardwareBack(handler: () => boolean, isOn = true) {
  const handle = useEffectEvent(handler)
  useEffect(() => (isOn ? onHardwareBack(() => handle()) : undefined), [isOn])
}
