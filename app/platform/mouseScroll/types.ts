/** Lets a mouse drag horizontal lists like a finger. The wheel also scrolls the app from the empty space beside it. */
export type EnableMouseScroll = () => void
