import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

import { clock } from './clock'
import { MINUTE } from './durations'

/** A reading of the clock, such as `useClock(clock.today)`. The component is drawn again when the reading changes. */
export const useClock = <Reading>(read: () => Reading) => useSyncExternalStore(subscribe, read)

/** Also calls back when the app returns to the front, because timers stop in the background. */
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
