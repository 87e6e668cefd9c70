import { createListeners } from '@/core/listeners'

let areShown = false
const listeners = createListeners()

/** Returns whether the splash and the intro are over. Before, the user is unknown and an update can restart the app. */
export const areTabsShown = () => areShown

/** Marks the tabs as shown. Returns a cleanup function for an effect. */
export function showTabs() {
  areShown = true
  listeners.call()
  return () => {
    areShown = false
  }
}

/** Adds a listener that is called whenever the tabs are shown. Returns a function that removes the listener. */
export const onTabsShown = listeners.add
