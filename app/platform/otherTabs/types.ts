/** Calls back when another browser tab has changed a stored key. Returns the function that ends this. */
export type OnStoredElsewhere = (key: string, hear: () => void) => () => void
