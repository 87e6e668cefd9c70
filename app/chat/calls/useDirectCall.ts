import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react'

import { clock } from '@/core/time/clock'
import { voiceCalls, type Call } from '@/platform/voiceCalls'

/** How long the screen shows why a call has ended, in milliseconds. */
const END_TIME = 1000

/** Returns the current state of a call. Calls `leave` after the call has ended, or at once if the call is unknown. */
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

/** Returns the duration of a call, such as "01:02:03". It is updated every second. */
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
