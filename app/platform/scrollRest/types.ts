/** Returns false for a component that was mounted while the user scrolls, and true once scrolling has ended. */
export type UseScrollRest = () => boolean

/** Calls back once scrolling has ended, or immediately if nothing scrolls. Returns a function that cancels the call. */
export type WhenScrollRests = (callBack: () => void) => (() => void) | undefined
