import { closeLayers } from '@/components/overlays/Layers'
import { RunAfterAppReady } from '@/core/navigation'

/** Tries until it is open, for without it nobody could hang up. */
export const openDialer = (callId: string, onOpen?: () => void) =>
  RunAfterAppReady(({ navigate }) => {
    if (!navigate('dialer', { callId })) return openDialer(callId, onOpen)
    closeLayers()
    onOpen?.()
  })
