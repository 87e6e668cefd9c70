/** Hides the splash screen that is visible while the app loads. */
export type HideSplash = () => void
