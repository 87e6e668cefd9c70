/** Creates a set of callbacks that are called when something changes. */
export function createListeners() {
  const listeners = new Set<() => void>()
  return {
    /** Adds a listener. Returns a function that removes it. */
    add: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    call: () => [...listeners].forEach(listener => listener()),
    isEmpty: () => listeners.size === 0,
  }
}
