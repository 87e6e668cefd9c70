/** Lets users drag horizontal lists with the mouse, and scroll the app from the empty space beside it. */
export type EnableMouseScroll = () => void
