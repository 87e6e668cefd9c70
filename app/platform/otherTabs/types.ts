/**
 * Calls `onChange` when another browser tab changes the value of a key. Returns a function that removes the listener.
 */
export type OnStoredElsewhere = (key: string, onChange: () => void) => () => void
