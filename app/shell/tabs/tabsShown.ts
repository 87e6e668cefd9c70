let areShown = false
const listeners = new Set<() => void>()

/** Whether splash and intro have gone. Before that nobody knows who is signed in, and an update may start the app anew. */
export const areTabsShown = () => areShown

/** Says that they have. Returns how to take it back, as an effect needs it. */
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
