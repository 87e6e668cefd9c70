import type { View } from 'react-native'

/** Moves the keyboard's or the screen reader's focus into a view that has opened. Returns how to give it back. */
export type TakeFocus = (view: View | null, onEscape: () => void) => () => void

/** The field in which one types now. */
export type FocusedField = () => View | null
