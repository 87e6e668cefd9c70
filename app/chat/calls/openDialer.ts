import { closeLayers } from '@/components/overlays/Layers'
import { runWhenAppReady } from '@/core/navigation'

/** Opens the screen of a call. It repeats until the screen is open, because a call can only be ended there. */
export const openDialer = (callId: string, onOpen?: () => void) =>
  runWhenAppReady(({ navigate }) => {
    if (!navigate('dialer', { callId })) return openDialer(callId, onOpen)
    closeLayers()
    onOpen?.()
  })
