import { createListeners } from '@/core/listeners'

let areShown = false
const listeners = createListeners()

/** Whether the splash and the intro have ended. Before, the user is unknown, and an update can restart the app. */
export const areTabsShown = () => areShown

/** Marks the tabs as shown. Returns the cleanup for an effect. */
export function showTabs() {
  areShown = true
  listeners.call()
  return () => {
    areShown = false
  }
}

/** Calls back whenever the tabs are shown, until the returned function is called. */
export const onTabsShown = listeners.add
