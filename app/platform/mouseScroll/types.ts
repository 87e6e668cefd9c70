/** Lets a mouse drag whatever scrolls sideways, as a finger does, and its wheel scroll from beside the app. */
export type EnableMouseScroll = () => void
