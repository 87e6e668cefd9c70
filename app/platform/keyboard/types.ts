import type { TextInputKeyPressEvent } from 'react-native'

export type DismissKeyboard = () => void

/** How far the keyboard reaches over the device's safe area; 0 while it is hidden. */
export type UseKeyboardHeight = () => number

/** Who writes at a computer sends by Enter, and starts a line by Shift and Enter. On a phone Enter starts a line. */
export type IsSendKey = (event: TextInputKeyPressEvent) => boolean
