import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react'

import { useIsForeground } from '@/components/useIsForeground'

let stopPlaying: (() => void) | undefined

/** Whether a player may play now. Only one plays at a time, and only while the user can see it. */
export function useTurn(isPaused: boolean, onStop: () => void): boolean {
  const isForeground = useIsForeground()
  const isInFront = useIsInFront()
  const isSeen = isForeground && isInFront
  const stop = useEffectEvent(onStop)

  useEffect(() => {
    if (!isPaused && !isSeen) stop()
  }, [isPaused, isSeen])

  useEffect(() => {
    if (isPaused) return
    const stopThis = () => stop()
    stopPlaying?.()
    stopPlaying = stopThis
    return () => {
      if (stopPlaying === stopThis) stopPlaying = undefined
    }
  }, [isPaused])

  return !isPaused && isSeen
}

/** Whether the player is visible. An overlay belongs to no screen, so no other screen can cover it. */
function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext)
  const subscribe = (listener: () => void) => {
    const endings = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)]
    return () => endings.forEach(end => end?.())
  }
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
}
