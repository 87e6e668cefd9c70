import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react'

import { clock } from '@/core/time/clock'
import { voiceCalls, type Call } from '@/platform/voiceCalls'

/** Milliseconds for which the reason of the end is shown. */
const END_TIME = 1000

/** The present state of a call. `leave` is called after its end, or at once for an unknown call. */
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

/** The duration of a call, such as "01:02:03", updated every second. */
export function useDirectCallDuration({ startedAt }: Call): string {
  const seconds = useSyncExternalStore(
    tick => {
      const timer = setInterval(tick, 1000)
      return () => clearInterval(timer)
    },
    () => (startedAt === undefined ? 0 : Math.max(0, Math.floor((clock.now() - startedAt) / 1000))),
  )
  return new Date(seconds * 1000).toISOString().slice(11, 19)
}
