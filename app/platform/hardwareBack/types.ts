/**
 * Handles a press of the back button, and returns whether it has. If not, an older handler is called, and finally the
 * navigator.
 */
type BackHandler = () => boolean

/** Adds a handler for the back button. The newest one is called first. Returns the function that removes it. */
export type OnHardwareBack = (handler: BackHandler) => () => void

/**
 * After a reload the navigator does not know the screens below the current one, but the browser's history does. Goes
 * back there from the screen that was reloaded, and returns whether it does.
 */
export type GoBackPastReload = () => boolean

/** Closes the window of the app. */
export type LeaveApp = () => void
