/** Calls the listener immediately and after every change. Returns a function that removes the listener. */
export type OnReachability = (listener: (isReachable: boolean) => void) => () => void
