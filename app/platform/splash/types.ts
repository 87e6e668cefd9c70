export type HideSplash = () => void
