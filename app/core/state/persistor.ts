import { createAction, type Store } from '@reduxjs/toolkit'
import { AppState as PlatformState } from 'react-native'

import type { PersistedState } from './persistedReducer'
import { storage } from '../storage'

const KEY = 'root'

/** How long changes are gathered before they are written, in milliseconds. */
const PAUSE = 1000

export const restorePersisted = createAction<Partial<PersistedState>>('RESTORE_PERSISTED')

type PersistedStore = Store<{ persistedReducer: PersistedState }>

/** Keeps the persisted slice between runs. */
export function createPersistor(store: PersistedStore) {
  const engine = storage.getStorage()
  let saved = store.getState().persistedReducer
  let timer: ReturnType<typeof setTimeout> | undefined

  function save() {
    clearTimeout(timer)
    timer = undefined
    const { persistedReducer } = store.getState()
    if (persistedReducer === saved) return
    saved = persistedReducer
    // A storage that is full or refuses leaves the last copy; the next change tries again.
    engine.setItem(KEY, JSON.stringify({ persistedReducer })).catch(() => undefined)
  }

  return {
    /** Before anything reads the slice. */
    async restore() {
      const text = await engine.getItem(KEY).catch(() => null)
      store.dispatch(restorePersisted(readable(text, store.getState().persistedReducer)))
      saved = store.getState().persistedReducer
      store.subscribe(() => {
        if (store.getState().persistedReducer !== saved) timer ??= setTimeout(save, PAUSE)
      })
      PlatformState.addEventListener('change', state => {
        if (state !== 'active') save()
      })
    },
  }
}

/** The fields of a saved copy that have kept their kind; all others start from their initial value. */
function readable(text: string | null, initial: PersistedState): Partial<PersistedState> {
  try {
    const { persistedReducer } = JSON.parse(text ?? '{}') as { persistedReducer?: Partial<PersistedState> }
    const fields = Object.entries(persistedReducer ?? {}).filter(([name, value]) =>
      hasKindOf(value, initial[name as keyof PersistedState]),
    )
    return Object.fromEntries(fields)
  } catch {
    return {}
  }
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value)

const hasKindOf = (value: unknown, initial: unknown) =>
  initial === null || (value !== null && kindOf(value) === kindOf(initial))
