export type DismissKeyboard = () => void

/** How far the keyboard reaches over the device's safe area; 0 while it is hidden. */
export type UseKeyboardHeight = () => number
