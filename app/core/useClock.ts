import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

import { clock } from './clock'
import { MINUTE } from './durations'

/** What the clock says, such as `useClock(clock.today)`, also when the app stays open over a change. */
export const useClock = <Reading>(read: () => Reading) => useSyncExternalStore(subscribe, read)

/** Timers stop in the background, so the listener is also called when the app returns to the front. */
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
