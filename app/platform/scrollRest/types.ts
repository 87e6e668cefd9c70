/** False for a component that was first drawn during a scroll, and true from the end of that scroll on. */
export type UseScrollRest = () => boolean
