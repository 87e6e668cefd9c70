import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

import { clock } from './clock'
import { MINUTE } from './durations'

/** Returns a value of the clock, such as `useClock(clock.today)`, and renders the component again when it changes. */
export const useClock = <Reading>(read: () => Reading) => useSyncExternalStore(subscribe, read)

/** Calls back every minute. Also calls back when the app returns from the background, where timers stop. */
function subscribe(listener: () => void) {
  const timer = setInterval(listener, MINUTE)
  const subscription = AppState.addEventListener('change', listener)
  const stopListening = clock.onSet(listener)
  return () => {
    clearInterval(timer)
    subscription.remove()
    stopListening()
  }
}
