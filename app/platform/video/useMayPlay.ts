import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react'

import { useIsForeground } from '@/components/useIsForeground'

let stopPlaying: (() => void) | undefined

/** Returns whether a video may play now. Only one video plays at a time, and only while the user can see it. */
export function useMayPlay(isPaused: boolean, onStop: () => void): boolean {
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

/** Returns whether the player's screen is in front. For a player in an overlay, this is always true. */
function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext)
  const subscribe = (listener: () => void) => {
    const endings = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)]
    return () => endings.forEach(end => end?.())
  }
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
}
