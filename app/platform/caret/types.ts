import type { TextInputChangeEvent } from 'react-native'

/** An `onChange` handler that keeps the caret in place when the app reformats the typed text. */
export type KeepCaret = (event: TextInputChangeEvent) => void
