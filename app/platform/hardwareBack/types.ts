/** Returns whether it has handled the press. Otherwise an older handler gets it, and finally the navigator. */
type BackHandler = () => boolean

/** The newest handler is asked first. Returns how to take it away again, as an effect needs it. */
export type OnHardwareBack = (handler: BackHandler) => () => void

/**
 * A reload in the browser forgets what lay below the screen, but the browser still knows. Goes there from the screen that
 * was loaded again, and returns whether it does.
 */
export type GoBackPastReload = () => boolean

/** Closes the window of the app. */
export type LeaveApp = () => void
