import type { TextInputChangeEvent } from 'react-native'

/** For `onChange`: keeps the caret in its place when the owner of the field changes what was typed. */
export type KeepCaret = (event: TextInputChangeEvent) => void
