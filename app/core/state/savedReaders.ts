import type { RootState } from './rootState'

type SavedState = RootState['persistedReducer']

/** Functions that convert saved fields when the app starts. Fields without a function are restored unchanged. */
export type SavedReaders = { [Name in keyof SavedState]?: (saved: SavedState[Name]) => SavedState[Name] }
