import { closeLayers } from '@/components/overlays/Layers'
import { RunAfterAppReady } from '@/core/navigation'

/** Opens the screen of a call, and tries again until it is open, since only there one can hang up. */
export const openDialer = (callId: string, onOpen?: () => void) =>
  RunAfterAppReady(({ navigate }) => {
    if (!navigate('dialer', { callId })) return openDialer(callId, onOpen)
    closeLayers()
    onOpen?.()
  })
