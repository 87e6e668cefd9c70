/** Whether nothing has scrolled since this was first drawn, or it has come to rest once. */
export type UseScrollRest = () => boolean
