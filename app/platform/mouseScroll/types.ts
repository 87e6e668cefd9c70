/** Lets a mouse drag horizontal lists like a finger, and lets the wheel scroll from beside the app. */
export type EnableMouseScroll = () => void
