/** Lets users drag horizontal lists with the mouse, and scroll the app while the mouse is beside it. */
export type EnableMouseScroll = () => void
