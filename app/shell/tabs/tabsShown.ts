let areShown = false
const listeners = new Set<() => void>()

/** Whether the splash and the intro have ended. Before, the user is unknown, and an update can restart the app. */
export const areTabsShown = () => areShown

/** Marks the tabs as shown. Returns the cleanup for an effect. */
export function showTabs() {
  areShown = true
  listeners.forEach(listener => listener())
  return () => {
    areShown = false
  }
}

export function onTabsShown(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
