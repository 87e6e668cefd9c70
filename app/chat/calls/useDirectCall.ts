import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react'

import { clock } from '@/core/clock'
import { voiceCalls, type Call } from '@/platform/voiceCalls'

/** Milliseconds in which one can read how the call has ended. */
const END_TIME = 1000

/** A call as it stands. `leave` is called once it is over, and at once where nobody knows of it. */
export function useDirectCall(callId: string | undefined, leave: () => void): Call | undefined {
  const call = useSyncExternalStore(voiceCalls.onChange, () => voiceCalls.getCall(callId))
  const [missingId, setMissingId] = useState<string>()
  const isMissing = !call && (!callId || missingId === callId)
  const hasEnded = call?.status === 'ended'

  useEffect(() => {
    if (callId) void voiceCalls.lookUp(callId).then(found => found ?? setMissingId(callId))
  }, [callId])

  const end = useEffectEvent(leave)
  useEffect(() => {
    if (!isMissing && !hasEnded) return
    const timer = setTimeout(() => end(), isMissing ? 0 : END_TIME)
    return () => clearTimeout(timer)
  }, [callId, isMissing, hasEnded])

  return call
}

/** "01:02:03", and on from there. */
export function useDirectCallDuration({ startedAt }: Call, interval = 1000): string {
  const seconds = useSyncExternalStore(
    tick => {
      const timer = setInterval(tick, interval)
      return () => clearInterval(timer)
    },
    () => (startedAt === undefined ? 0 : Math.max(0, Math.floor((clock.now() - startedAt) / 1000))),
  )
  return new Date(seconds * 1000).toISOString().slice(11, 19)
}
