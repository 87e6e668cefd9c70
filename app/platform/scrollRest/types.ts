/** Returns true. In components that are mounted during a scroll, returns false until the scroll has ended. */
export type UseScrollRest = () => boolean

/**
 * Calls `callBack` when scrolling has ended, or at once if nothing scrolls. Returns a function that cancels the call.
 */
export type WhenScrollRests = (callBack: () => void) => (() => void) | undefined
