import { createListeners } from '@/core/listeners'

let areShown = false
const listeners = createListeners()

/** Whether the splash and the intro are over. Until then, the user is unknown and an update may restart the app. */
export const areTabsShown = () => areShown

/** Marks the tabs as shown. Returns a function that marks them as hidden again. */
export function showTabs() {
  areShown = true
  listeners.call()
  return () => {
    areShown = false
  }
}

/** Adds a listener that is called whenever the tabs are shown. Returns a function that removes the listener. */
export const onTabsShown = listeners.add
