import type { ScrollView, View } from 'react-native'

/**
 * Moves the keyboard's or the screen reader's focus into a view that has opened. A press beside the app, in a wide window,
 * can lead out of it as well. Returns how to give the focus back.
 */
export type TakeFocus = (view: View | null, onEscape: () => void, onPressBeside?: () => void) => () => void

/** The field that has the focus. */
export type FocusedField = () => View | null

/** Lets the arrow keys turn the pages of a row that has opened. */
export type FocusPages = (row: ScrollView | null) => void
