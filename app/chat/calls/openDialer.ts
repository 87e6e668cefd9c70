import { closeLayers } from '@/components/overlays/Layers'
import { RunAfterAppReady } from '@/core/navigation'

/** Opens the screen of a call. It retries until the screen is open, because the call can only be ended there. */
export const openDialer = (callId: string, onOpen?: () => void) =>
  RunAfterAppReady(({ navigate }) => {
    if (!navigate('dialer', { callId })) return openDialer(callId, onOpen)
    closeLayers()
    onOpen?.()
  })
