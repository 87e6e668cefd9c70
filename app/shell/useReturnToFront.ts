import { useEffect, useEffectEvent } from 'react'
import { AppState, type AppStateStatus } from 'react-native'

/** Runs whenever the user comes back to the app. */
export function useReturnToFront(handler: () => unknown) {
  const handle = useEffectEvent(handler)

  useEffect(() => {
    let last: AppStateStatus = 'active'
    const subscription = AppState.addEventListener('change', next => {
      if (last !== 'active' && next === 'active') handle()
      last = next
    })
    return () => subscription.remove()
  }, [])
}
