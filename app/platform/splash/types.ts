/** Hides the splash screen, which is visible until the app calls this. */
export type HideSplash = () => void
