import type { RootState } from './rootState'

type SavedState = RootState['persistedReducer']

/** Converts saved fields when the app starts. Fields without a reader are taken over as they are. */
export type SavedReaders = { [Name in keyof SavedState]?: (saved: SavedState[Name]) => SavedState[Name] }
