/** Functions that are called when something has changed. */
export function createListeners() {
  const listeners = new Set<() => void>()
  return {
    /** Adds a listener, until the returned function is called. */
    add: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    call: () => [...listeners].forEach(listener => listener()),
    isEmpty: () => listeners.size === 0,
  }
}
