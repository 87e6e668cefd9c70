import type { ScrollView, View } from 'react-native'

/**
 * Moves the focus of the keyboard or the screen reader into a view that has opened. Returns the function that gives it
 * back. `onPressBeside` is called for a press beside the app in a wide window.
 */
export type TakeFocus = (view: View | null, onEscape: () => void, onPressBeside?: () => void) => () => void

/** The field that has the focus. */
export type FocusedField = () => View | null

/** Lets the arrow keys turn the pages of a row that has opened. */
export type FocusPages = (row: ScrollView | null) => void
