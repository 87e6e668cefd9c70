/** False for a component that was first drawn during a scroll, and true from the end of that scroll on. */
export type UseScrollRest = () => boolean

/** Calls back as soon as nothing scrolls. Returns how to call it off. */
export type WhenScrollRests = (callBack: () => void) => (() => void) | undefined
