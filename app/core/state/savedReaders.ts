import type { RootState } from './rootState'

type Saved = RootState['persistedReducer']

/** What becomes of a field that the last run has kept; the others stay as they were saved. */
export type SavedReaders = { [Name in keyof Saved]?: (saved: Saved[Name]) => Saved[Name] }
