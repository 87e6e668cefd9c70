import type { TextInputChangeEvent } from 'react-native'

/** For `onChange`: an owner may give back another text than was typed, and the caret stays where one was typing. */
export type KeepCaret = (event: TextInputChangeEvent) => void
