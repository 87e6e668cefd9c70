import type { appActionTypes } from './appActionTypes'
import type { AppState } from './appReducer'

/** The state of the store. Each feature adds its own slice. */
export interface RootState {
  appReducer: AppState
}

/** The names of all actions. Each feature adds its own names. */
export interface ActionNames {
  app: keyof typeof appActionTypes
}
