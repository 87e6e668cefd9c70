/**
 * Returns whether the handler has used the press of the back button. If not, the next older handler is called, and
 * finally the navigator.
 */
type BackHandler = () => boolean

/** Adds a handler for the back button. The newest one is called first. Returns a function that removes it. */
export type OnHardwareBack = (handler: BackHandler) => () => void

/**
 * After a reload in the browser, the navigator does not know the earlier screens, but the browser's history does. If
 * the current screen was reloaded, this goes back to the previous one and returns true.
 */
export type GoBackPastReload = () => boolean

export type LeaveApp = () => void
