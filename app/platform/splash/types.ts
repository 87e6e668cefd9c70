/** Takes away the picture that the platform shows from the first moment on, before any script runs. */
export type HideSplash = () => void
