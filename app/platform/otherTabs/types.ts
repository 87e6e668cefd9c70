/** Hears when another tab of the browser has changed what is stored under a key. Gives the way to stop. */
export type OnStoredElsewhere = (key: string, hear: () => void) => () => void
