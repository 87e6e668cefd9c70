/** Tells at once and at every change whether the internet can be reached. Returns how to end it, as an effect needs it. */
export type OnReachability = (listener: (isReachable: boolean) => void) => () => void
