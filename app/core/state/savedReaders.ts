import type { RootState } from './rootState'

type Saved = RootState['persistedReducer']

/** Converts saved fields when the app starts. Fields without a reader are taken over as they are. */
export type SavedReaders = { [Name in keyof Saved]?: (saved: Saved[Name]) => Saved[Name] }
