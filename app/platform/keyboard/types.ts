export type DismissKeyboard = () => void

/** How much of the window the keyboard covers; 0 while it is hidden. */
export type UseKeyboardHeight = () => number
