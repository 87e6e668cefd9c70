/** Returns false if the component was mounted during a scroll, until scrolling has ended. Otherwise returns true. */
export type UseScrollRest = () => boolean

/** Calls back once scrolling has ended, or immediately if nothing scrolls. Returns a function that cancels the call. */
export type WhenScrollRests = (callBack: () => void) => (() => void) | undefined
