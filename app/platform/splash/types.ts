/** Hides the splash picture that the platform shows before the script runs. */
export type HideSplash = () => void
