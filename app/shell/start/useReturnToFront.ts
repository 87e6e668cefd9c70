import { useEffect, useEffectEvent } from 'react'
import { AppState, type AppStateStatus } from 'react-native'

export function useReturnToFront(handler: () => unknown, isListening = true) {
  const handle = useEffectEvent(handler)

  useEffect(() => {
    if (!isListening) return undefined
    let last: AppStateStatus = 'active'
    const subscription = AppState.addEventListener('change', next => {
      if (last !== 'active' && next === 'active') handle()
      last = next
    })
    return () => subscription.remove()
  }, [isListening])
}
