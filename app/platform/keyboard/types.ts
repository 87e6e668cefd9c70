import type { TextInputKeyPressEvent } from 'react-native'

export type DismissKeyboard = () => void

/** The height of the keyboard above the safe area; 0 while it is hidden. */
export type UseKeyboardHeight = () => number

/**
 * Whether a key sends the message: Enter at a computer, where Shift and Enter start a line. On phones Enter starts a
 * line.
 */
export type IsSendKey = (event: TextInputKeyPressEvent) => boolean
