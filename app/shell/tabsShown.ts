import { navigationRef } from '@/core/navigation'

let isUncovered = false
const listeners = new Set<() => void>()

/** The start screen says that neither splash nor intro lies over the tabs any more; the returned function takes it back. */
export function uncoverTabs() {
  isUncovered = true
  listeners.forEach(tell => tell())
  return () => {
    isUncovered = false
  }
}

/** Whether links can be followed: it is known then who is signed in, and there is a way back. */
export const areTabsShown = () =>
  isUncovered && navigationRef.isReady() && navigationRef.getRootState()?.routes[0]?.state?.stale === false

/** Calls back whenever that may have changed, until the returned function is called. */
export function watchTabs(listener: () => void) {
  const stopListening = navigationRef.addListener('state', listener)
  listeners.add(listener)
  return () => {
    stopListening()
    listeners.delete(listener)
  }
}
