/** Whether nothing has scrolled since this was first drawn, or it has come to rest once. */
export type UseScrollRest = () => boolean

/** Calls back as soon as nothing scrolls. Returns how to call it off. */
export type WhenScrollRests = (callBack: () => void) => (() => void) | undefined
