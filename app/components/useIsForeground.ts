import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

export const useIsForeground = () => useSyncExternalStore(subscribe, () => AppState.currentState === 'active')

function subscribe(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener)
  return () => subscription.remove()
}
